using System.Text.Json.Nodes;

// Pages whose tabs are closed, so that none of them is ever made: only what the frame and the answers would tell them.
namespace com.stonecrow.vyr.scenes.main.gui;

public sealed class GUIMainMailWindow : GUIMainAbstractWindow;

/// <summary>The daily tasks of the activity page.</summary>
public sealed class AllSeePanel : SceneComponent
{
    public void Show(int taskId) => SceneObject.SetActive(true);
    public void Hide() => SceneObject.SetActive(false);
}
