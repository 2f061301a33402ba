namespace com.stonecrow.ember.utils;

/// <summary>Makes the panel beside it one that covers the safe area.</summary>
public sealed class UIPanelAdjuster : SceneComponent
{
    protected override void OnCreated()
    {
        var panel = GetComponent<UIPanel>();
        if (panel == null)
            SCDebug.ErrorContext("UIPanelAdjuster::A panel is required", this);
        else if (panel.Clipping == PanelClipping.Clip)
            SCDebug.ErrorContext("UIPanelAdjuster::The panel's clipping is invalid", panel);
        else
        {
            panel.Clipping = PanelClipping.None;
            panel.ShowInSafeArea = true;
        }
    }
}

/// <summary>Something that is measured in pixels, and so follows the window's size.</summary>
public abstract class ScreenTuner : SceneComponent
{
    protected abstract void Tune();

    protected override void OnEnabled()
    {
        Display.Resized += Tune;
        Tune();
    }

    protected override void OnDisabled() => Display.Resized -= Tune;
}

/// <summary>One unit of the camera beside it is one pixel.</summary>
public sealed class GUICameraTuner : ScreenTuner
{
    protected override void Tune() => GetComponent<Camera>()!.OrthographicSize = Display.Height / 2f;
}

/// <summary>Its object stands in the lower left corner of such a camera.</summary>
public sealed class GUIRootObjectTuner : ScreenTuner
{
    protected override void Tune() => Transform.LocalPosition = new Vector3(-Display.Width / 2f, -Display.Height / 2f, 0);
}

public sealed class UITableWithInvertedSorting : UITable
{
    protected override void Sort(List<Transform> children) => children.Sort((a, b) => string.CompareOrdinal(b.Name, a.Name));
}

public static class IOSUtils
{
    public static bool IsNativeIPhoneX => false;
}
