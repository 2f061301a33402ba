/*
 * Sends graphics, sound, pool and zoom settings along with CPU and memory levels for a device.
 */
namespace com.stonecrow.vyr.messages;

public partial class DeviceQualityConfiguration : OutgoingMessage
{
    public override int Type => MessageTypes.DEVICE_QUALITY_CONFIGURATION;
    /// <summary>
    /// Names ClientInfo as the message it responds to, although the base is OutgoingMessage, not
    /// ConfirmationMessage.
    /// </summary>
    public override int RequestType => MessageTypes.CLIENT_INFO;

    public int QualityLevel { get; set; }
    public int SoundLevel { get; set; }
    public int GraphicsFormat { get; set; }
    public int GraphicsSize { get; set; }
    public int DeviceCpuLevel { get; set; }
    public int DeviceMemoryLevel { get; set; }
    public int PoolSize { get; set; }
    public int ZoomMin { get; set; }
    public int ZoomMax { get; set; }
}
