namespace com.stonecrow.vyr.gui;

/// <summary>Sizes a flat camera so that a fixed width always spans the screen.</summary>
public class Scale2dCamera : SceneComponent
{
    [FromTemplate] public int targetWidth = 640;
    [FromTemplate] public float pixelsToUnits = 100;
    [FromTemplate] public Camera targetCamera = null!;

    protected override void OnUpdate() => targetCamera.OrthographicSize = MathF.Round(targetWidth / (float)Display.Width * Display.Height) / pixelsToUnits / 2;
}

/// <summary>On screens narrower than 16:9 it puts bars above and below the part that has that shape. One mask serves all screens.</summary>
public class ScreenMask : SceneComponent
{
    private const string MaskPath = "Design/Interface/Prefab/PanelMask.prefab";
    private const float WidestMasked = 1.7777777f;

    private static SceneObject? panelMask;

    protected override void OnCreated()
    {
        if (Display.Width / (float)Display.Height > WidestMasked)
            return;
        if (panelMask != null)
            panelMask.SetParent(this);
        else
            ResourceMgr.Instance.LoadAndInstantiateAsset<UIPanel>(MaskPath, SceneObject, mask => panelMask = mask.SceneObject);
    }
}

/// <summary>Shows nothing itself: the models and effects below it are drawn at its depth among the widgets, and cut by its list.</summary>
public class UIMixWidget : UIWidget;
