namespace Engine;

/// <summary>On or off; toggles of the same group in the same view exclude each other.</summary>
public sealed class UIToggle : SceneComponent
{
    [RunTime] public bool Value { get; set; }
    public bool StartsOn { get; set; }
    public bool AllowsNone { get; set; }
    public string Group { get; set; } = "";
    public UIWidget? Mark { get; set; }
    public Action? Changed { get; set; }

    /// <summary>The toggle that reports.</summary>
    public static UIToggle? Current => throw new NotImplementedException();

    /// <summary>Switches off in every case.</summary>
    public void Reset() => throw new NotImplementedException();
}
