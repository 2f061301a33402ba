namespace com.stonecrow.vyr.gui;

/// <summary>Covers the screen while a scene or a battle loads. So far it has no picture.</summary>
public partial class GUILoadingWindow : SceneComponent
{
    /// <summary>Shows the players' progress as it is now.</summary>
    public static void UpdateLoadProgress()
    {
    }
}
