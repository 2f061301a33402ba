namespace com.stonecrow.vyr.platform;

/// <summary>What all shares need: pictures of the screen, the icon and the usual words.</summary>
public class ShareInterface
{
    private const string m_commonTitle = "Join me in VYR";
    private const string m_commonDes = "战争题材的真·RTS手游，公平竞技，等你来战！";
    private const string m_iconPath = "icons/ios/small_icon";

    private static string IconFullPath => Path.Combine(Folders.Data, "small_icon.png");

    private static string ScreenShotPath => Path.Combine(Folders.Data, "Screenshots");

    /// <summary>The icon of an older version goes; the next share writes it anew.</summary>
    public void Init() => FileTool.DeleteFile(IconFullPath);

    public byte[] GetIconData() => Assets.Load<Texture2D>(m_iconPath)!.EncodePng();

    public string GetIconPath()
    {
        if (!File.Exists(IconFullPath))
            File.WriteAllBytes(IconFullPath, GetIconData());
        return IconFullPath;
    }

    /// <summary>Downloaded pictures are named by their address, so only the last part of the name counts.</summary>
    public string SavePhotoToLocal(Texture2D tex)
    {
        var name = string.Join('_', Path.GetFileName(tex.Name.FormatToEmberPath()).Split(Path.GetInvalidFileNameChars()));
        var path = Path.Combine(Directory.CreateDirectory(ScreenShotPath).FullName, Path.GetExtension(name) is ".png" or ".jpg" ? name : name + ".png");
        File.WriteAllBytes(path, tex.EncodePng());
        return path;
    }

    /// <summary>A desktop's album is the folder of the screenshots.</summary>
    public string SavePhotoToAlbum(Texture2D tex) => SavePhotoToLocal(tex);

    public void GetScreenShot(Action<Texture2D> callBack) => TaskManager.Instance.Create(TakeScreenshot(callBack));

    public void ScreenshotAndSave(Action<string>? callBack) => GetScreenShot(picture =>
    {
        var path = SavePhotoToLocal(picture);
        SceneObject.Destroy(picture);
        callBack?.Invoke(path);
    });

    protected static string ParseTitle(string? title) => string.IsNullOrEmpty(title) ? FixedTexts.Get(m_commonTitle) : title;

    protected static string ParseDes(string? des) => string.IsNullOrEmpty(des) ? FixedTexts.Get(m_commonDes) : des;

    private static string GetScreenshotName()
    {
        var now = GameClock.UtcNow.LocalDateTime;
        return FixedTexts.Format("{0}年{1}月{2}日_{3}-{4}-{5}", now.Year, now.Month, now.Day, now.Hour, now.Minute, now.Second) + ".png";
    }

    private static IEnumerator TakeScreenshot(Action<Texture2D> callBack)
    {
        yield return RoutineWait.EndOfFrame;
        var picture = Display.Capture();
        picture.Name = GetScreenshotName();
        yield return RoutineWait.EndOfFrame;
        callBack(picture);
    }
}
