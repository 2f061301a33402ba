namespace Engine;

/// <summary>
/// Colours its widget by the pointer's state and relays clicks. Where the atlas has the sprite with "_hover", "_down" or "_off"
/// behind its name, that is shown in place of the colour.
/// </summary>
public class UIButton : SceneComponent
{
    string? shownSprite;
    bool isHovered, isPressed;

    /// <summary>Switches the collider, too: what lies behind a disabled button is hit instead.</summary>
    public bool IsEnabled
    {
        get;
        set
        {
            field = value;
            if (GetComponent<Collider>().IsAlive(out Collider? collider))
                collider.Enabled = value;
            isHovered &= value;
            isPressed &= value;
            Show();
        }
    } = true;

    /// <summary>It shows its "_off" sprite and ignores the pointer, but still takes clicks: its owner may say why it is of no use now.</summary>
    public bool IsGreyed
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public string NormalSprite
    {
        get;
        set
        {
            field = value;
            shownSprite = null;
            Show();
        }
    } = "";

    public Color NormalColor { get; set => Show(field = value); } = Color.White;
    public Color HoverColor { get; set => Show(field = value); } = Color.White;
    public Color PressedColor { get; set => Show(field = value); } = new(0.8f, 0.8f, 0.8f);
    public Color DisabledColor { get; set => Show(field = value); } = new(0.5f, 0.5f, 0.5f);

    /// <summary>What stands on it, and is dimmed while it is disabled or greyed.</summary>
    public UIWidget? Caption { get; set; }
    public Action? Clicked { get; set; }

    internal override void WhenEnabled() => Show();

    /// <summary>The pointer may be elsewhere when the button is shown again.</summary>
    internal override void WhenDisabled() => isHovered = isPressed = false;

    void OnHover(bool isOver)
    {
        isHovered = isOver;
        Show();
    }

    void OnPress(bool isDown)
    {
        isPressed = isDown;
        Show();
    }

    void OnClick()
    {
        if (!IsEnabled || !Enabled)
            return;
        Callback.Run(Clicked, this);
        CallHandlers("click", default(NoValue));
    }

    void Show(Color changed) => Show();

    void Show()
    {
        if (!GetComponent<UIWidget>().IsAlive(out UIWidget? widget))
            return;
        (string ending, Color color) = !IsEnabled ? ("_off", DisabledColor) : IsGreyed ? ("_off", NormalColor)
            : isPressed ? ("_down", PressedColor) : isHovered ? ("_hover", HoverColor) : ("", NormalColor);
        bool hasSprite = ending != "" && widget is UISprite sprite && ShowSprite(sprite, NormalSprite + ending);
        if (!hasSprite && !isPressed && widget is UISprite normal)
            ShowSprite(normal, NormalSprite);
        widget.StateColor = hasSprite ? NormalColor : color;
        if (Caption != null)
            Caption.StateColor = IsEnabled && !IsGreyed ? Color.White : DisabledColor;
    }

    /// <summary>A sprite that somebody else has set since stays.</summary>
    bool ShowSprite(UISprite sprite, string name)
    {
        if (NormalSprite == "" || sprite.Atlas![name] == null)
            return false;
        if (shownSprite == null || sprite.SpriteName == shownSprite)
            sprite.SpriteName = shownSprite = name;
        return sprite.SpriteName == name;
    }
}
