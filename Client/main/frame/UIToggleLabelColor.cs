/*
 * Holds the interface's shared colours, and a component that keeps a set of labels in the colour
 * and font size of a toggle's state. It paints them once on creation, so that they are right
 * before the toggle first changes, and again on each change until it is destroyed.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

public static class Colors
{
    public static readonly Color ToggleSelect = new(1, 249 / 255f, 219 / 255f, 1);
    public static readonly Color ToggleUnSelect = new(0.70f, 0.72f, 0.76f, 1);
    public static readonly Color TooDear = new(0.94f, 0.54f, 0.46f, 1);
    public static readonly Color NormalBatteryColor = new(0.56f, 0.75f, 0.58f, 1);
}

/// <summary>Colours labels by the toggle beside it. A font size of 0 leaves theirs alone.</summary>
public sealed class UIToggleLabelColor : SceneComponent
{
    [FromTemplate] private List<UILabel> labelTexts = [];
    [FromTemplate] private Color colorUnSelect = Colors.ToggleUnSelect;
    [FromTemplate] private Color colorSelect = Colors.ToggleSelect;
    [FromTemplate] private int fontUnSelectSize;
    [FromTemplate] private int fontSelectSize;
    [FromTemplate] private UIToggle toggle = null!;

    protected override void OnCreated()
    {
        toggle.Changed += Recolor;
        Recolor();
    }

    protected override void OnDestroyed() => toggle.Changed -= Recolor;

    private void Recolor()
    {
        var (color, size) = toggle.Value ? (colorSelect, fontSelectSize) : (colorUnSelect, fontUnSelectSize);
        foreach (var label in labelTexts)
        {
            label.Color = color;
            // A size of 0 skips the assignment. With 20 for selected and 0 for unselected, the
            // labels go to 20 when first chosen and keep it afterwards.
            if (size > 0)
                label.FontSize = size;
        }
    }
}
