namespace com.stonecrow.common.plugins;

/// <summary>The game records no videos: screens ask here, and hide what they would offer.</summary>
public static class ScreenRecorderHelper
{
    public static bool IsSupported => false;

    public static bool IsRecordingSupported => false;

    public static bool HaveRecordedVideo { get; set; }

    public static void Initialize() { }

    public static void StartRecording() { }

    public static void StopRecording() { }

    public static void SetMetadata(string key, object value) { }

    public static void ShowSharingModal() { }
}

/// <summary>A desktop shares a text by way of the clipboard.</summary>
public static class NativeShare
{
    public static void Share(string subject, string message) => ShareText(subject, message);

    public static void ShareText(string subject, string message) => DeviceInfo.Clipboard = message;
}
