using System.IO;

namespace com.stonecrow.vyr.platform;

/// <summary>Takes and saves pictures, and puts shares together for the messengers.</summary>
public class ShareInterface
{
    private const string m_commonTitle = "Join me in VYR";
    private const string m_commonDes = "战争题材的真·RTS手游，公平竞技，等你来战！";
    private const string m_messageAction = "PELLUM_SNS_JUMP_URL";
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
        callBack?.Invoke(path);
    });

    public void ShareLocalPhotoPellum(bool isFriend, string photoPath, string? messageExt, string mediaTagName) => Send(
        new(ePlatform.ePlatform_Pellum, isFriend) { PicturePath = photoPath, MessageExt = messageExt, MediaTag = mediaTagName, MessageAction = m_messageAction });

    public void ShareScreenShotPellum(bool isFriend, string? messageExt, string mediaTagName) =>
        ScreenshotAndSave(path => ShareLocalPhotoPellum(isFriend, path, messageExt, mediaTagName));

    public void SharePhotoPellum(bool isFriend, Texture2D tex, string mediaTagName) => ShareLocalPhotoPellum(isFriend, SavePhotoToLocal(tex), "", mediaTagName);

    public void ShareCommonPellum(string title, string des, string? messageExt, string openid, string mediaTagName) =>
        ShareUrlToPellum(true, null, GetIconData(), title, des, messageExt, openid, mediaTagName);

    public void ShareUrlToPellum(bool isFriends, string? targetUrl, byte[] imgData, string title, string desc, string? messageExt, string openid, string mediaTagName) =>
        Send(Describe(ePlatform.ePlatform_Pellum, isFriends, title, desc) with
        {
            Url = targetUrl, Thumbnail = imgData, MessageExt = messageExt, OpenId = openid, MediaTag = mediaTagName,
        });

    public void ShareLocalPhotoZemmo(bool isFriend, string photoPath) => Send(new(ePlatform.ePlatform_Zemmo, isFriend) { PicturePath = photoPath });

    public void ShareScreenShotZemmo(bool isFriend) => ScreenshotAndSave(path => ShareLocalPhotoZemmo(isFriend, path));

    public void SharePhotoZemmo(bool isFriend, Texture2D tex) => ShareLocalPhotoZemmo(isFriend, SavePhotoToLocal(tex));

    public void ShareCommonZemmo(bool isFriend, string title, string des) => ShareZemmoLink(isFriend, title, des, "");

    public void ShareZemmoWithGameData(string gameData, string title, string des) => ShareZemmoLink(true, title, des, "&gamedata=" + Uri.EscapeDataString(gameData));

    private static void Send(ShareRequest request) => PlatformServices.Messengers.Share(request);

    private static ShareRequest Describe(ePlatform platform, bool isFriend, string? title, string? des) => new(platform, isFriend)
    {
        Title = string.IsNullOrEmpty(title) ? FixedTexts.Get(m_commonTitle) : title,
        Description = string.IsNullOrEmpty(des) ? FixedTexts.Get(m_commonDes) : des,
    };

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

    private void ShareZemmoLink(bool isFriend, string title, string des, string query) =>
        Send(Describe(ePlatform.ePlatform_Zemmo, isFriend, title, des) with { Url = ClientConfiguration.GameCenterUrl + query, PicturePath = GetIconPath() });
}
