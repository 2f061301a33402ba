/*
 * Switches the main window between talents and upgrades by turning on the tab that belongs to the
 * page.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Two tabs that stand on both pages.</summary>
public sealed class ResearchPages : SceneComponent
{
    private void OnTalents() => Open(GUIWindowType.Talent);

    private void OnResearch() => Open(GUIWindowType.Upgrades);

    private static void Open(GUIWindowType page) => MainUI.Screen.GUIDispatcher.GetMainWindowTab(page)!.Toggle.Value = true;
}
