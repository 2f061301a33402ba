/*
 * Builds one ShareRequest for each kind of share and passes it to the messengers through Send.
 * Pictures go by file path, links with title, description and icon; the base class supplies the
 * icon, the screenshot files and the default words. Nothing here reports an outcome, as that
 * arrives through the messengers' ShareEvent.
 */
namespace com.stonecrow.vyr.platform;

/// <summary>Puts shares together and hands them to the messengers.</summary>
public class ShareAndroid : ShareInterface
{
    private const string m_messageAction = "PELLUM_SNS_JUMP_URL";

    public void ShareLocalPhotoPellum(bool isFriend, string photoPath, string? messageExt, string mediaTagName) => Send(
        new(ePlatform.ePlatform_Pellum, isFriend)
        {
            PicturePath = photoPath, MessageExt = messageExt, MediaTag = mediaTagName, MessageAction = m_messageAction,
        });

    /// <summary>
    /// Returns before anything is shared: the capture runs as a routine over frames, and the
    /// request is sent from the callback once the picture has been saved and has a path.
    /// </summary>
    public void ShareScreenShotPellum(bool isFriend, string? messageExt, string mediaTagName) =>
        ScreenshotAndSave(path => ShareLocalPhotoPellum(isFriend, path, messageExt, mediaTagName));

    public void SharePhotoPellum(bool isFriend, Texture2D tex, string mediaTagName) => ShareLocalPhotoPellum(isFriend, SavePhotoToLocal(tex), "", mediaTagName);

    /// <summary>
    /// Sent to a friend with no link of its own; the icon travels as PNG bytes, whereas Zemmo links
    /// name the icon's file.
    /// </summary>
    public void ShareCommonPellum(string title, string des, string? messageExt, string openid, string mediaTagName) =>
        ShareUrlToPellum(true, null, GetIconData(), title, des, messageExt, openid, mediaTagName);

    public void ShareUrlToPellum(
        bool isFriends, string? targetUrl, byte[] imgData, string title, string desc, string? messageExt, string openid, string mediaTagName) =>
        Send(Describe(ePlatform.ePlatform_Pellum, isFriends, title, desc) with
        {
            Url = targetUrl,
            Thumbnail = imgData,
            MessageExt = messageExt,
            OpenId = openid,
            MediaTag = mediaTagName,
        });

    public void ShareLocalPhotoZemmo(bool isFriend, string photoPath) => Send(new(ePlatform.ePlatform_Zemmo, isFriend) { PicturePath = photoPath });

    public void ShareScreenShotZemmo(bool isFriend) => ScreenshotAndSave(path => ShareLocalPhotoZemmo(isFriend, path));

    public void SharePhotoZemmo(bool isFriend, Texture2D tex) => ShareLocalPhotoZemmo(isFriend, SavePhotoToLocal(tex));

    public void ShareCommonZemmo(bool isFriend, string title, string des) => ShareZemmoLink(isFriend, title, des, "");

    /// <summary>
    /// Escaping keeps the data in one parameter: "a=1&amp;b" becomes "a%3D1%26b". The leading &amp;
    /// relies on GameCenterUrl already having a query.
    /// </summary>
    public void ShareZemmoWithGameData(string gameData, string title, string des) =>
        ShareZemmoLink(true, title, des, "&gamedata=" + Uri.EscapeDataString(gameData));

    private static void Send(ShareRequest request) => PlatformServices.Messengers.Share(request);

    /// <summary>
    /// Null or empty words are replaced by the usual ones here. Photo shares bypass this method, so
    /// their title and description stay null.
    /// </summary>
    private static ShareRequest Describe(ePlatform platform, bool isFriend, string? title, string? des) =>
        new(platform, isFriend) { Title = ParseTitle(title), Description = ParseDes(des) };

    /// <summary>
    /// GetIconPath writes the icon file if it does not exist yet, so the path is valid when the
    /// request leaves.
    /// </summary>
    private void ShareZemmoLink(bool isFriend, string title, string des, string query) =>
        Send(Describe(ePlatform.ePlatform_Zemmo, isFriend, title, des) with { Url = ClientConfiguration.GameCenterUrl + query, PicturePath = GetIconPath() });
}
