namespace com.stonecrow.vyr.scenes.main.gui;

// The ratings, until their page is built: they still say that they aren't open.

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
