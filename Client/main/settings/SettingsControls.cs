/*
 * Holds the widgets with which the settings panels show and edit values. Each control derives from
 * GUIMainSettingsControl, which keeps one callback and the help button; the subclass turns what
 * its toggles, boxes or slider do into a value and passes it to Report. A panel gives the control
 * its current value and a handler through Initiate, and the handler does the storing. Help goes by
 * id through GUIMainSettingsUtil to the help panel that the window has registered there.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>Shows a setting's help, a text or a picture.</summary>
public class GUIMainSettingsHelpPanel : SceneComponent
{
    [FromTemplate] private UITexture m_textureRule = null!;
    [FromTemplate] private UILabel m_labelRule = null!;

    public void Show(GUIMainSettingsSetupHelpMeta meta)
    {
        var type = (SettingsHelpType)meta.HelpType;
        // A type other than label or texture closes the panel.
        SceneObject.SetActive(type is SettingsHelpType.label or SettingsHelpType.texture);
        m_labelRule.SceneObject.SetActive(type == SettingsHelpType.label);
        // The picture loads asynchronously, so it stays hidden until ShowPicture has the new one;
        // otherwise the previous help's picture would show meanwhile.
        m_textureRule.SceneObject.SetActive(false);
        // Descr is read by type: a localization string for a label, the name of an asset for a
        // texture.
        if (type == SettingsHelpType.label)
            m_labelRule.Text = new LocalizationStringsLoader().ParseLocalizationString(meta.Descr);
        else if (type == SettingsHelpType.texture)
            ResourceMgr.Instance.LoadAssetAsync(meta.Descr, ShowPicture);
    }

    public void Hide() => SceneObject.SetActive(false);

    private void ShowPicture(EngineObject? asset)
    {
        // Loading may finish after the panel has been destroyed.
        if (this == null)
            return;
        m_textureRule.MainTexture = asset as Texture;
        m_textureRule.SceneObject.SetActive(true);
    }
}

/// <summary>Edits one setting and stores nothing itself. Its help button shows only if there is help.</summary>
public abstract class GUIMainSettingsControl<TValue> : SceneComponent
{
    [FromTemplate(Optional = true)] private SceneObject? m_btnHelp;
    [FromTemplate] private int m_helpId;

    /// <summary>
    /// Null until Initiate, and Report does nothing then. Holds one handler: a later Initiate
    /// replaces it.
    /// </summary>
    private Action<TValue>? m_valueChangeAction;

    public void Initiate(Action<TValue> onChange) => m_valueChangeAction = onChange;

    protected void Report(TValue value) => m_valueChangeAction?.Invoke(value);

    protected override void OnFirstUpdate()
    {
        if (m_btnHelp == null)
            return;
        // The pattern fails on null as well, so an id without help data hides the button just as
        // notShow does.
        m_btnHelp.SetActive(GUIMainSettingsUtil.GetHelpMeta(m_helpId) is { HelpType: not (int)SettingsHelpType.notShow });
        PointerListener.Of(m_btnHelp).Click = _ => GUIMainSettingsUtil.ShowSettingsHelpPanel(m_helpId);
    }
}

/// <summary>One of several choices; of two, the first is off and the second on.</summary>
public class GUIMainSettingsSingleToggle : GUIMainSettingsControl<int>
{
    [FromTemplate] private GUIMainSettingsSingleToggleItem[] m_toggles = [];

    public void SetInitToggleValue(bool value) => SetInitToggleValue(value ? 1 : 0);

    public void SetInitToggleValue(int value)
    {
        // Valid values run from 0 to one less than the number of toggles: with three, 2 is taken
        // and 3 is logged, leaving the toggles as they were.
        if (value < 0 || value >= m_toggles.Length)
            SCDebug.Error("SettingToggleInitValueOutOfLength");
        else
            for (int i = 0; i < m_toggles.Length; i++)
                m_toggles[i].SetValue(i == value);
    }

    /// <summary>Shows a switch's state and reports what changes from then on.</summary>
    public void Bind(bool isOn, Action<bool> onChange)
    {
        // An empty handler swallows whatever the toggles raise while the first value is put in.
        // Without it, showing a state could be stored or sent as if the player had changed it.
        Initiate(_ => { });
        SetInitToggleValue(isOn);
        Initiate(index => onChange(index != 0));
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < m_toggles.Length; i++)
            m_toggles[i].Initiate(i, Report);
    }
}

public class GUIMainSettingsSingleToggleItem : SceneComponent
{
    [FromTemplate] private UIToggle m_toggle = null!;

    /// <summary>The choices of one control exclude each other.</summary>
    public void Initiate(int index, Action<int> onChosen)
    {
        // The group name comes from the parent's id, so items under one parent share a group and
        // other controls stay out of it. The items of a control must therefore be siblings.
        m_toggle.Group = $"setting{Transform.Parent!.InstanceId}";
        m_toggle.Changed = () =>
        {
            // A choice turns one toggle on and another off; reporting the one that is on gives a
            // single report with the new index.
            if (m_toggle.Value)
                onChosen(index);
        };
    }

    public void SetValue(bool isOn)
    {
        if (isOn)
            m_toggle.Value = true;
        else
            m_toggle.Reset();
    }
}

public class GUIMainSettingsSingleCheckbox : GUIMainSettingsControl<bool>
{
    [FromTemplate] private GUIMainCheckboxText m_toggle = null!;

    public void SetInitToggleValue(bool value) => m_toggle.ChangeValue(value);

    protected override void OnCreated() => m_toggle.Initiate(Report);
}

/// <summary>A box for each bit of a mask, the lowest first.</summary>
public class GUIMainSettingsMultipleToggle : GUIMainSettingsControl<int>
{
    [FromTemplate] private GUIMainCheckboxText[] m_toggles = [];

    private int m_mask;

    public void SetInitToggleValue(int mask)
    {
        // Drops bits that have no box. With three boxes the limit is (1 << 3) - 1 = 7, so a mask
        // of 13 (1101) becomes 5 (101), and boxes 0 and 2 are ticked.
        m_mask = mask & ((1 << m_toggles.Length) - 1);
        for (int i = 0; i < m_toggles.Length; i++)
            m_toggles[i].ChangeValue((mask & (1 << i)) != 0);
    }

    protected override void OnCreated()
    {
        // Each box changes its own bit and keeps the result in m_mask for the next change: from 5,
        // ticking box 1 reports 7, and then clearing box 0 reports 6.
        foreach (var (i, box) in m_toggles.Index())
            box.Initiate(isOn => Report(m_mask = isOn ? m_mask | (1 << i) : m_mask & ~(1 << i)));
    }
}

public class GUIMainSettingsSlider : GUIMainSettingsControl<float>
{
    [FromTemplate] private UISlider m_slider = null!;
    [FromTemplate] private UILabel m_labelValue = null!;

    private float m_minValue, m_maxValue;

    /// <summary>
    /// Call it before SetInitSliderValue, which checks against this range and divides by its width;
    /// min and max must differ.
    /// </summary>
    public void SetRange(float min, float max) => (m_minValue, m_maxValue) = (min, max);

    public void SetInitSliderValue(float value)
    {
        if (value < m_minValue || value > m_maxValue)
        {
            SCDebug.Error("SettingSliderInitValueOutOfLength");
            return;
        }
        // The slider itself works from 0 to 1: in a range of 0 to 40, a value of 10 puts it at
        // 0.25.
        m_slider.Value = (value - m_minValue) / (m_maxValue - m_minValue);
        m_labelValue.Text = ConvertUtils.IntToStr((int)value);
    }

    protected override void OnCreated() => m_slider.Changed += () =>
    {
        // The way back: 0.25 of 0 to 40 gives 10. The label cuts off the fraction, but Report
        // passes it on, so the receiver does its own rounding.
        float value = MathEx.Lerp(m_minValue, m_maxValue, m_slider.Value);
        m_labelValue.Text = ConvertUtils.IntToStr((int)value);
        Report(value);
    };
}
