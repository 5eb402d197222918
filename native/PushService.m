#import "PushService.h"

#import <MarketingCloudSDK/MarketingCloudSDK.h>
#import <SFMCSDK/SFMCSDK.h>
#import <UIKit/UIKit.h>

@implementation PushService

+ (void)start {
  PushConfigBuilder *push = [[PushConfigBuilder alloc] initWithAppId:@"PUSH_APP_ID"];
  [push setAccessToken:@"PUSH_ACCESS_TOKEN"];
  [push setMarketingCloudServerUrl:[NSURL URLWithString:@"PUSH_SERVER_URL"]];
  [push setMid:@"PUSH_MID"];

  [SFMCSdk initializeSdk:[[[SFMCSdkConfigBuilder new]
                             setPushWithConfig:[push build]
                                  onCompletion:^(SFMCSdkOperationResult result) {
    if (result != SFMCSdkOperationResultSuccess) {
      NSLog(@"The push service could not be configured");
      return;
    }
    dispatch_async(dispatch_get_main_queue(), ^{
      [[UIApplication sharedApplication] registerForRemoteNotifications];
    });
  }] build]];
}

+ (void)setDeviceToken:(NSData *)token {
  [[SFMCSdk mp] setDeviceToken:token];
}

@end
