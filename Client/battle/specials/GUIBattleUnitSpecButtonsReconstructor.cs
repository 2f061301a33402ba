namespace com.stonecrow.vyr.scenes.battle.gui.unitspec;

/// <summary>The row of what the selected units can do, centred, in the order of the buttons' names. What doesn't fit is dropped.</summary>
public class GUIBattleUnitSpecButtonsReconstructor : SceneComponent
{
    [FromTemplate] private int m_itemWidth;
    [FromTemplate] private int m_itemSpace;

    private AbstractGUIBattleActionUnitSpec[] Buttons =>
        field ??= [.. GetComponentsInChildren<AbstractGUIBattleActionUnitSpec>(true).OrderBy(button => button.Name, StringComparer.Ordinal)];

    public void Show(ClientUnitStateSpecType actions)
    {
        foreach (var button in Buttons)
            button.SceneObject.SetActive((actions & button.SpecType) != 0);
        Realign();
    }

    public void Realign()
    {
        var step = m_itemWidth + m_itemSpace;
        var room = (GetComponent<UIWidget>()!.Width + m_itemSpace) / step;
        var count = Math.Min(room, Buttons.Count(static button => button.SceneObject.ActiveSelf));
        var place = 0;
        foreach (var button in Buttons.Where(static button => button.SceneObject.ActiveSelf))
        {
            button.Transform.LocalPosition = button.Transform.LocalPosition with { X = (2 * place - count + 1) * step / 2 };
            button.SceneObject.SetActive(place++ < count);
        }
    }
}

/// <summary>The button of one special action. A press orders the whole selection.</summary>
public abstract class AbstractGUIBattleActionUnitSpec(ClientUnitStateSpecType specType) : SceneComponent
{
    [FromTemplate] private UILabel m_BtnLabel = null!;

    public ClientUnitStateSpecType SpecType => specType;

    /// <summary>Without one, the template's stays.</summary>
    protected virtual string? Caption => null;

    protected override void OnFirstUpdate() => ShowCaption();

    protected void ShowCaption() => m_BtnLabel.Text = Caption ?? m_BtnLabel.Text;

    protected virtual void OnButtonClick() => AICommandHelper.SendSelectedUnitsSpec(SpecType);
}

/// <summary>Shows how many of the selected units can do it now, and is disabled when none can. A press then says why.</summary>
public abstract class AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType specType) : AbstractGUIBattleActionUnitSpec(specType)
{
    protected const int StillDeploying = 19141, TooLittleEnergy = 19142;
    private const int NobodyCan = 19143;
    private const int Unknown = -1;

    [FromTemplate] private GUIButton m_button = null!;
    [FromTemplate] private UILabel m_labelCount = null!;

    private int m_count;

    /// <summary>The text that says what <see cref="IsUnitCanExecuteAction"/> finds wanting.</summary>
    protected virtual int Hindrance => NobodyCan;

    protected override void OnEnabled() => m_count = Unknown;

    protected override void OnLateUpdate()
    {
        var (units, count) = (ClientBattleContext.Selection.SelectedUnits, 0);
        for (var i = 0; i < units.Count; i++)
            if (units[i].Offers(SpecType) && IsUnitCanExecuteAction(units[i]))
                count++;
        if (count == m_count)
            return;
        m_count = count;
        m_button.IsEnabled = count > 0;
        m_labelCount.SceneObject.SetActive(count > 0);
        m_labelCount.Text = ConvertUtils.IntToStr(count);
    }

    protected virtual bool IsUnitCanExecuteAction(ClientUnit unit) => true;

    protected void OnDisabledButtonClick()
    {
        BattleControls.Deny();
        Hud.ShowHint(Texts.Get(Hindrance));
    }
}

/// <summary>Switches on a field around the unit, which takes some energy at once.</summary>
public abstract class AbstractGUIBattleActionUnitSpecField(ClientUnitStateSpecType specType) : AbstractGUIBattleActionUnitSpecTargeting(specType)
{
    protected override int Hindrance => TooLittleEnergy;

    protected override bool IsUnitCanExecuteAction(ClientUnit unit) => unit.Energy > unit.Side.BattleSide.ShieldFogActEnergy;
}

internal static class UnitSpecExtensions
{
    /// <summary>The unit lives and has the action in its present state.</summary>
    public static bool Offers(this ClientUnit unit, ClientUnitStateSpecType action) =>
        unit.IsLivingEntity && !unit.IsDead && (unit.PrototypeState.Spec & (int)action) != 0;
}
