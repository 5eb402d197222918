import android.app.Application;
import android.content.Context;
import android.util.Log;

import com.salesforce.marketingcloud.MarketingCloudConfig;
import com.salesforce.marketingcloud.notifications.NotificationCustomizationOptions;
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
              NotificationCustomizationOptions.create(R.drawable.notification_icon))
          .build(app));
      return null;
    }), status -> {
      Log.i("PushService", "Status " + status.getStatus());
      return null;
    });
  }
}
