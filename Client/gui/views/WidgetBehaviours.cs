namespace VYR_Assets.Scripts.LoomEx;

/// <summary>Reports every press that doesn't hit its popup.</summary>
public class UIAutoHide : SceneComponent
{
    [FromTemplate(Optional = true)] public SceneObject? mChild;
    public Action? onAutoHide;

    protected override void OnEnabled() => Pointer.Pressed += OnAnyPress;

    protected override void OnDisabled() => Pointer.Pressed -= OnAnyPress;

    private void OnAnyPress(SceneObject? pressed, bool isDown)
    {
        if (isDown && (mChild == null || !mChild.Transform.IsUnderPointer()))
            onAutoHide?.Invoke();
    }
}

/// <summary>Once it listens, a press beside its object hides that.</summary>
public class AutoHideComponent : SceneComponent
{
    public void AddListener()
    {
        RemoveListener();
        Pointer.Pressed += OnAnyPress;
    }

    public void RemoveListener() => Pointer.Pressed -= OnAnyPress;

    protected override void OnDestroyed() => RemoveListener();

    private void OnAnyPress(SceneObject? pressed, bool isDown)
    {
        if (isDown && !Transform.IsUnderPointer())
            SceneObject.SetActive(false);
    }
}

/// <summary>Comes up where the pointer is.</summary>
public class UIShowInTouchPos : SceneComponent
{
    [FromTemplate] public bool mIgnoreX;
    [FromTemplate] public bool mIgnoreY;
    [FromTemplate] public bool mUseHoverObjectPos;

    protected override void OnEnabled()
    {
        var own = Transform.Position;
        var place = mUseHoverObjectPos && Pointer.Hovered != null
            ? Pointer.Hovered.Transform.Position
            : Camera.Interface!.ScreenToWorld(new(Pointer.Position, 0));
        Transform.Position = new(mIgnoreX ? own.X : place.X, mIgnoreY ? own.Y : place.Y, place.Z);
    }
}

/// <summary>Lets its texture fill the screen: stretched, or in its own shape and running over at one side.</summary>
public class BackgroundAdapter : SceneComponent
{
    private static readonly Vector2 usualSize = new(1280, 720);

    [FromTemplate] public bool IsStretch = true;

    protected override void OnFirstUpdate()
    {
        var imgBG = GetComponent<UITexture>()!;
        var size = UIRoot.Main != null ? new Vector2(Display.Width, Display.Height) * UIRoot.Main.PixelSizeAdjustment : usualSize;
        if (!IsStretch)
        {
            if (!imgBG.MainTexture.IsAlive(out var picture))
                return;
            size = new Vector2(picture.Width, picture.Height) * MathF.Max(size.X / picture.Width, size.Y / picture.Height);
        }
        (imgBG.Width, imgBG.Height) = ((int)size.X, (int)size.Y);
    }
}

/// <summary>Enlarges a background on screens narrower than 16:9 so that it still covers them, also when the window changes.</summary>
public class GUIBgAdaptiveScale : SceneComponent
{
    protected override void OnEnabled()
    {
        Fit();
        Display.Resized += Fit;
    }

    protected override void OnDisabled() => Display.Resized -= Fit;

    private void Fit() => Transform.LocalScale = new(new Vector2(LoomTools.GetBgScale()), 1);
}

/// <summary>Sets the handlers of an object, each in place of the one before.</summary>
public static class UIEventNotifyHelper
{
    public static void RegistUIButton(SceneObject button, Action<SceneObject>? action) => PointerListener.Of(button).Click = action;

    public static void RegistUIButton(SceneComponent button, Action<SceneObject>? action) => RegistUIButton(button.SceneObject, action);

    public static void RegistOnPress(SceneObject button, Action<SceneObject, bool>? action) => PointerListener.Of(button).Press = action;

    public static void RegistOnDrag(SceneObject button, Action<SceneObject, Vector2>? action) => PointerListener.Of(button).Drag = action;

    public static void RegistOnDragOver(SceneObject button, Action<SceneObject>? action) => PointerListener.Of(button).DragOver = action;

    public static void RegistOnDragOut(SceneObject button, Action<SceneObject>? action) => PointerListener.Of(button).DragOut = action;

    public static void RegistOnDrop(SceneObject button, Action<SceneObject, SceneObject>? action) => PointerListener.Of(button).Drop = action;

    public static void RegistOnSelect(SceneObject button, Action<SceneObject, bool>? action) => PointerListener.Of(button).Select = action;

    public static void RegistOnHover(SceneObject button, Action<SceneObject, bool>? action) => PointerListener.Of(button).Hover = action;

    public static void UnRegistUIButton(SceneComponent button) => UnRegistUIButton(button.SceneObject);

    /// <summary>Those of dragging and of dragging out stay.</summary>
    public static void UnRegistUIButton(SceneObject button)
    {
        var listener = PointerListener.Of(button);
        listener.Click = listener.DragOver = null;
        listener.Hover = listener.Press = listener.Select = null;
        listener.Drop = null;
    }
}

public class UIExportItem : SceneComponent
{
    [FromTemplate] public string FieldName = "";
}

/// <summary>Greys out all that is shown below it, and can put it back as it was.</summary>
public class UIGray : SceneComponent
{
    private readonly List<(UISprite Sprite, Material? Material)> m_sprites = [];
    private readonly List<(UILabel Label, Color Color)> m_labels = [];
    private bool m_isGray;

    public void SetGray(bool isIncludeLabel)
    {
        if (m_isGray)
            return;
        m_isGray = true;
        SetSpriteGray();
        if (isIncludeLabel)
            SetLabelGray();
    }

    public void SetNormal(bool isIncludeLabel)
    {
        if (!m_isGray)
            return;
        m_isGray = false;
        SetSpriteNormal();
        if (isIncludeLabel)
            SetLabelNormal();
    }

    private void SetSpriteGray()
    {
        var gray = Assets.Load<Material>("Unlit/Transparent Gray");
        foreach (var sprite in GetComponentsInChildren<UISprite>())
        {
            m_sprites.Add((sprite, sprite.Material));
            sprite.Material = gray;
        }
    }

    private void SetLabelGray()
    {
        m_labels.Clear();
        foreach (var label in GetComponentsInChildren<UILabel>())
        {
            m_labels.Add((label, label.Color));
            label.Color = Color.Black.WithAlpha(label.Alpha);
        }
    }

    private void SetSpriteNormal()
    {
        foreach (var (sprite, material) in m_sprites)
            sprite.Material = material;
        m_sprites.Clear();
    }

    private void SetLabelNormal()
    {
        foreach (var (label, color) in m_labels)
            label.Color = color;
        m_labels.Clear();
    }
}
