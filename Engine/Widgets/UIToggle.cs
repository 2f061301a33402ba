namespace Engine;

/// <summary>On or off; toggles of the same group in the same view exclude each other.</summary>
public sealed class UIToggle : SceneComponent
{
    // None until somebody has switched it, which may be before it is created.
    bool? value;

    /// <summary>Changes are reported, also those made by code. While the toggle is disabled nothing changes it but <see cref="Reset"/>.</summary>
    [RunTime]
    public bool Value
    {
        get => value ?? StartsOn;
        set
        {
            if (Enabled)
                Switch(value);
        }
    }

    public bool StartsOn { get; set; }

    /// <summary>A tap may switch off the chosen toggle of a group.</summary>
    public bool AllowsNone { get; set; }
    public string Group { get; set; } = "";

    /// <summary>Shown while it is on.</summary>
    public UIWidget? Mark { get; set; }
    public Action? Changed { get; set; }

    /// <summary>The toggle that reports.</summary>
    public static UIToggle? Current { get; private set; }

    /// <summary>Switches off in every case.</summary>
    public void Reset() => Switch(false);

    internal override void WhenCreated() => ShowMark();

    void OnClick()
    {
        if (!Value || Group == "" || AllowsNone)
            Value = !Value;
    }

    void Switch(bool on)
    {
        if (Value == on)
            return;
        Take(on);
        if (on && Group != "")
            SwitchOthersOff();
        Report();
    }

    void SwitchOthersOff()
    {
        UIPanel? view = GetComponentInParent<UIArea>(true).IsAlive(out UIArea? area) ? area.View : null;
        SceneObject top = view != null ? view.SceneObject : Transform.Root.SceneObject;
        foreach (UIToggle other in top.GetComponentsInChildren<UIToggle>(true))
            if (other != this && other.Value && other.Group == Group)
            {
                other.Take(false);
                other.Report();
            }
    }

    void Take(bool on)
    {
        value = on;
        ShowMark();
    }

    void ShowMark()
    {
        if (Mark != null)
            Mark.SceneObject.SetActive(Value);
    }

    void Report()
    {
        UIToggle? outer = Current;
        Current = this;
        Callback.Run(Changed, this);
        CallHandlers("change", Value);
        Current = outer;
    }
}
