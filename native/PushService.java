import android.app.Application;
import android.app.PendingIntent;
import android.content.Context;
import android.content.Intent;
import android.content.pm.PackageManager;
import android.net.Uri;
import android.util.Log;

import com.salesforce.marketingcloud.MarketingCloudConfig;
import com.salesforce.marketingcloud.notifications.NotificationCustomizationOptions;
import com.salesforce.marketingcloud.notifications.NotificationManager;
import com.salesforce.marketingcloud.sfmcsdk.SFMCSdk;
import com.salesforce.marketingcloud.sfmcsdk.SFMCSdkModuleConfig;

/** Until the push service's SDK is configured, it answers nothing that the app asks it. */
final class PushService {
  static void start(Application app) {
    SFMCSdk.configure((Context) app, SFMCSdkModuleConfig.build(builder -> {
      builder.setPushModuleConfig(MarketingCloudConfig.builder()
          .setApplicationId("PUSH_APP_ID")
          .setAccessToken("PUSH_ACCESS_TOKEN")
          .setSenderId("PUSH_SENDER_ID")
          .setMarketingCloudServerUrl("PUSH_SERVER_URL")
          .setNotificationCustomizationOptions(
              NotificationCustomizationOptions.create((context, message) ->
                  NotificationManager.getDefaultNotificationBuilder(
                          context,
                          message,
                          NotificationManager.createDefaultNotificationChannel(context),
                          R.drawable.notification_icon)
                      .setContentIntent(NotificationManager.redirectIntentForAnalytics(
                          context, follow(context, message.url()), message, true))))
          .setUrlHandler((context, url, source) -> follow(context, url))
          .build(app));
      return null;
    }), status -> {
      Log.i("PushService", "Status " + status.getStatus());
      return null;
    });
  }

  /** Opens a message's link: the app's own here, a page in the browser. Without either, the app. */
  private static PendingIntent follow(Context context, String url) {
    PackageManager apps = context.getPackageManager();
    String self = context.getPackageName();
    Intent target = apps.getLaunchIntentForPackage(self);
    if (url != null) {
      Uri link = Uri.parse(url).normalizeScheme();
      Intent view = new Intent(Intent.ACTION_VIEW, link).addCategory(Intent.CATEGORY_BROWSABLE);
      Intent here = new Intent(view).setPackage(self);
      if (here.resolveActivity(apps) != null) target = here;
      else if ("https".equals(link.getScheme()) || "http".equals(link.getScheme())) target = view;
    }
    return PendingIntent.getActivity(
        context, 0, target, PendingIntent.FLAG_UPDATE_CURRENT | PendingIntent.FLAG_IMMUTABLE);
  }
}
