namespace Engine;

/// <summary>Colours its widget by the pointer's state and relays clicks.</summary>
public class UIButton : SceneComponent
{
    public bool IsEnabled { get; set; } = true;
    public string NormalSprite { get; set; } = "";
    public Color NormalColor { get; set; } = Color.White;
    public Color HoverColor { get; set; } = Color.White;
    public Color PressedColor { get; set; } = Color.White;
    public Color DisabledColor { get; set; } = Color.White;
    public Action? Clicked { get; set; }
}
