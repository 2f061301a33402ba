namespace com.stonecrow.vyr.tools.missions;

/// <summary>One entry in the list: what it is, and whose.</summary>
public sealed class MissionRow : SceneComponent
{
    private const float Faint = 0.4f;

    [FromTemplate] private UILabel caption = null!;
    [FromTemplate(Optional = true)] private UILabel? number, content;
    [FromTemplate(Optional = true)] private UISprite? kindStripe, sideStripe;
    [FromTemplate(Optional = true)] private UIToggle? drawn;

    private Action<bool> onDrawn = null!;

    public void ShowHeading(string text) => caption.Text = text;

    public void Show(string place, string name, string line, Color kind, Color side, bool runs, bool? isDrawn, Action<bool> switchDrawn)
    {
        (caption.Text, number!.Text, content!.Text) = (name, place, line);
        (kindStripe!.Color, sideStripe!.Color) = (kind, side);
        GetComponent<UIWidget>()!.Alpha = runs ? 1 : Faint;
        drawn!.SceneObject.SetActive(isDrawn != null);
        drawn.Value = isDrawn == true;
        onDrawn = switchDrawn;
    }

    public void SwitchDrawn() => onDrawn?.Invoke(drawn!.Value);
}

/// <summary>One value of the chosen entry, taken when the field is left. A wrong one stays in it until it is mended.</summary>
public sealed class MissionField : SceneComponent
{
    [FromTemplate] private UILabel caption = null!, note = null!;
    [FromTemplate] private UITextField value = null!;

    private string taken = "";

    public bool IsTyped => value.IsSelected;

    public void Show(string name, string text, string meaning, Action<string> take)
    {
        (SceneObject.Name, caption.Text, value.Value, note.Text) = (name, name, text, meaning);
        taken = text;
        PointerListener.Of(value.SceneObject).Select = (_, isSelected) =>
        {
            if (!isSelected && value.Value != taken)
                take(taken = value.Value);
        };
    }

    public void Type() => value.IsSelected = true;
}

/// <summary>A switch of the chosen entry.</summary>
public sealed class MissionTick : SceneComponent
{
    [FromTemplate] private UILabel labelText = null!;

    private Action<bool>? onSwitch;

    public void Show(string text, bool isOn, Action<bool> switched)
    {
        labelText.Text = text;
        GetComponent<UIToggle>()!.Value = isOn;
        onSwitch = switched;
    }

    public void Switch() => onSwitch?.Invoke(GetComponent<UIToggle>()!.Value);
}
