#import <Foundation/Foundation.h>

/// Until the push service's SDK is configured, it knows nobody and shows nothing.
@interface PushService : NSObject
+ (void)start;
+ (void)setDeviceToken:(nonnull NSData *)token;
@end
