namespace com.stonecrow.vyr.config;

public enum DeviceCanAffordShadowsBy
{
    No,
    DeviceModel,
    GraphicsDeviceName,
}

/// <summary>What reports tell of the device. Every desktop can draw shadows.</summary>
public static class DeviceQualityUtils
{
    public static DeviceCanAffordShadowsBy DeviceCanAffordShadows => DeviceCanAffordShadowsBy.DeviceModel;

    public static bool IsDeviceCanAffordShadows => DeviceCanAffordShadows != DeviceCanAffordShadowsBy.No;

    public static bool IsMobileX86 => false;
}
