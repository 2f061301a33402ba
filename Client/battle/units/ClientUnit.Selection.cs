/*
 * Turns selection, group, task and a timed health bar into one set of indicator flags, which
 * decides whether a menu hangs over the unit. Changes end in DoChangeIndicators, which
 * recalculates the flags, stops when nothing differs, and otherwise opens, refreshes or closes the
 * menu. The menu is borrowed from a shared pool and goes back there on closing. Callers must
 * change the states and fields first and recalculate afterwards, because the calculation reads
 * them as they stand.
 */
using static com.stonecrow.vyr.scenes.battle.entities.ClientUnitStates;
using Indicator = com.stonecrow.vyr.scenes.battle.entities.ClientUnitIndicators;

namespace com.stonecrow.vyr.scenes.battle.entities;

// Being selected, and the menu overhead. A unit holds a menu only while there is something to show in it.
public partial class ClientUnit
{
    /// <summary>
    /// Selected by itself calls for no menu, so DoChangeIndicators masks it out before choosing
    /// between showing and closing.
    /// </summary>
    public const Indicator UnitIndicatorsAll = ~Indicator.Selected;
    private const long ShowHealthBarDuration = 5000;

    private Indicator m_indicators;
    private GroupUnits? m_group;
    private GUIBattleUnitContextMenuUpdater? m_contextMenu;
    /// <summary>
    /// The first is the end asked for by the latest call, the second the deadline that is polled.
    /// They differ when the bar is asked for again while it already shows.
    /// </summary>
    private long m_showHealthBarToTime, m_hideHealthBarTime = Never;

    public Indicator Indicators => InPlay(m_indicators);
    public GroupUnits? Group => InPlay(m_group);
    public bool IsSelected => InPlay(HasAny(Selected));

    /// <summary>Its ring is drawn over everything else.</summary>
    public bool IsTopSelection => ClientUnitHelper.IsAircraft(this) || HasAny(InForest);

    public bool IsCanSelectable => Collider.Enabled && !HasAny(Dead | CameraInvisible | FogInvisible);
    public bool IsCanClickable => IsCanSelectable;
    public bool IsHealthBarShowed => (Indicators & Indicator.HealthBar) != 0;

    /// <summary>The types of the units on board.</summary>
    public List<UnitType> TransferList { get; } = [];

    public void OnSelected()
    {
        CheckOwnAndActive();
        m_states |= Selected;
        DoChangeIndicators();
        DoStartSelectionActionEffect(true);
    }

    public void OnDeselected()
    {
        CheckOwnAndActive();
        // Cleared before HideHelper, whose recalculation would otherwise still find the unit
        // selected.
        m_states &= ~Selected;
        HideHelper();
    }

    public void OnAddedToGroup(GroupUnits group) => SetGroup(group);

    public void OnRemovedFromGroup() => SetGroup(null);

    public void ShowHealthBar() => ShowHealthBarUntil(Utils.GetMilliTicks() + ShowHealthBarDuration);

    /// <summary>
    /// Zero lies before the current tick, so the timed reason for the bar falls away; a selected
    /// unit keeps its bar.
    /// </summary>
    public void HideHealthBar() => ShowHealthBarUntil(0);

    public void UpdateLifeColor()
    {
        if (m_contextMenu != null)
            m_contextMenu.UpdateLifeColor();
    }

    public void TransportUpdate(List<UnitType> transferList)
    {
        TransferList.Clear();
        TransferList.AddRange(transferList);
        if (m_contextMenu != null)
            m_contextMenu.UpdateTransportBar(false);
    }

    private void CheckOwnAndActive()
    {
        CheckActive();
        SCDebug.Assert(BattleEntityUtils.IsOwnSide(Side));
    }

    private void SetGroup(GroupUnits? group)
    {
        CheckOwnAndActive();
        m_group = group;
        DoChangeIndicators();
    }

    private void ShowHealthBarUntil(long time)
    {
        CheckActive();
        m_showHealthBarToTime = time;
        DoChangeIndicators();
    }

    private void HideHealthBarWhenDue()
    {
        if (m_hideHealthBarTime != Never && Utils.GetMilliTicks() >= m_hideHealthBarTime)
            HideHealthBar();
    }

    private Indicator CalculateIndicators()
    {
        // A unit that is dying, dead or out of sight gets no flags, which closes its menu.
        if (HasAny(PreDead | Dead | CameraInvisible | FogInvisible))
            return Indicator.None;
        var isSelected = HasAny(Selected);
        return When(isSelected, Indicator.Selected)
            | When(isSelected || Utils.GetMilliTicks() < m_showHealthBarToTime, Indicator.HealthBar)
            | When(isSelected && ClientUnitHelper.IsEnergyBarIndicatorRequired(this), Indicator.EnergyBar)
            | When(isSelected && m_group != null, Indicator.GroupIcon)
            | When(m_taskType != ClientUnitTaskType.None, Indicator.TaskIcon)
            | When(IsFogHidden && ClientUnitHelper.IsHideIndicatorRequired(this), Indicator.HideIcon)
            | When(ClientUnitHelper.IsTransporter(this) && BattleEntityUtils.IsAllySide(Side), Indicator.TransportBar)
            | When(HasAny(UnderBuff) && ClientUnitHelper.IsHideIndicatorRequired(this), Indicator.Buff);

        static Indicator When(bool condition, Indicator indicator) => condition ? indicator : Indicator.None;
    }

    private void DoChangeIndicators()
    {
        var indicators = CalculateIndicators();
        // A bar shown at tick 1000 is due at 6000. A second call at 4000 moves
        // m_showHealthBarToTime to 9000, but the flags are equal, so this return leaves the
        // deadline at 6000. If another flag changes in between, the code gets past here and takes
        // 9000.
        if (indicators == m_indicators)
            return;
        m_indicators = indicators;

        // Taken only when the bar appears: further hits don't keep it longer.
        m_hideHealthBarTime = (indicators & (Indicator.HealthBar | Indicator.Selected)) == Indicator.HealthBar ? m_showHealthBarToTime : Never;
        if ((indicators & UnitIndicatorsAll) != 0)
            ContextMenuShow();
        else
            ContextMenuClose();
    }

    private void ContextMenuShow()
    {
        if (m_contextMenu != null)
        {
            m_contextMenu.ForcedUpdate();
            return;
        }
        m_contextMenu = ClientBattleContext.Pools.UnitContextMenuPool.Pop();
        m_contextMenu.Initiate(this);
    }

    private void ContextMenuClose()
    {
        if (!m_contextMenu.IsAlive(out var menu))
            return;
        // Forgotten before Close, so a call that comes back here during closing finds no menu. The
        // finally returns it to the pool even when Close throws.
        m_contextMenu = null;
        try
        {
            menu.Close();
        }
        finally
        {
            ClientBattleContext.Pools.UnitContextMenuPool.Push(menu);
        }
    }
}
