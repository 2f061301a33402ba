namespace com.stonecrow.vyr.gui;

/// <summary>Two or three choices side by side, of which one holds. Only what a person chooses is reported.</summary>
public sealed class GUISwitch : SceneComponent
{
    [FromTemplate] private UIToggle[] m_choices = [];

    private bool m_isSetting;

    public Action<int>? Changed { get; set; }

    /// <summary>The place of the choice that holds; -1 before one was made.</summary>
    public int Value
    {
        get => Array.FindIndex(m_choices, choice => choice.Value);
        set
        {
            m_isSetting = true;
            m_choices[value].Value = true;
            m_isSetting = false;
        }
    }

    protected override void OnCreated()
    {
        foreach (var (place, choice) in m_choices.Index())
        {
            choice.Group = $"switch{InstanceId}";
            choice.Changed += () =>
            {
                if (choice.Value && !m_isSetting)
                    Changed?.Invoke(place);
            };
        }
    }
}
