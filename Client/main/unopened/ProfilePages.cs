namespace com.stonecrow.vyr.scenes.main.gui;

// Profile and ratings, until their pages are built: both still say that they aren't open.

public sealed class GUIMainRatingWindow : GUIMainAbstractWindow
{
    /// <summary>The player's place in a category, with all around him.</summary>
    public static void Open(int category, PublicProfile profile) =>
        GUIMainWindowHelper.OpenPage<GUIMainRatingWindow>(GUIWindowType.Rating, page => page.ForcedStartPersonal(category, profile));

    public static void Open(int category, PublicClan clan) =>
        GUIMainWindowHelper.OpenPage<GUIMainRatingWindow>(GUIWindowType.Rating, page => page.ForcedStartClan(category, clan));

    public void ForcedStartPersonal(int category, PublicProfile profile) { }

    public void ForcedStartClan(int category, PublicClan clan) { }
}

public sealed class GUIMainProfileWindow : GUIMainAbstractWindow
{
    /// <summary>Anybody's profile, also the player's own.</summary>
    public static void Open(int profileId) => GUIMainWindowHelper.OpenPage<GUIMainProfileWindow>(GUIWindowType.Profile, _ => { });

    public void UpdatePoints() { }
}
