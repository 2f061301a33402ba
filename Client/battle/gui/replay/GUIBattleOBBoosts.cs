/*
 * Shows a watched side's strategy and its carried boosts, one item per slot. The panel remembers
 * the side, so that Refresh can read it again while it is visible. Each item gets a start and an
 * end tick, and from there counts down by itself in its frame update, which it switches off once
 * the boost has run out.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.replay;

/// <summary>A side's strategy and the boosts that it carries.</summary>
public class GUIBattleOBBoosts : SceneComponent
{
    [FromTemplate] private UILabel m_strategy = null!;
    [FromTemplate] private GUIOBBoostItem[] m_boostItems = [];

    private BattleSide? m_side;

    /// <summary>The logic thread changes the side's stock meanwhile; the slots and the types stay as they are, so only those are read.</summary>
    public void Show(BattleSide? side)
    {
        m_side = side;
        m_strategy.Text = side == null ? "" : LuaManager.Instance.GetConfig("strategy", side.Strategy)?.GetValueOrDefault("strategyName")?.ToString() ?? "";
        // Read once, so that every slot is compared with the same running boost even if the logic
        // thread replaces it meanwhile.
        BoostActive? running = side?.BoostActive;
        for (int i = 0; i < m_boostItems.Length; i++)
        {
            // Slot positions count from 1, so item 0 shows position 1. If two entries share a
            // position, the later one wins; a null side finds none and hides every item.
            BoostCarried? carried = side?.CarriedBoosts?.FindLast(slot => slot.Pos == i + 1);
            if (carried == null || ClientContext.Boosts?.GetValueOrDefault(EntityUtils.NormalizePrototypeId(carried.BoostId)) is not { } type)
                m_boostItems[i].Hide();
            else if (running?.Type.Id == carried.BoostId)
                m_boostItems[i].Show(type, carried.Available, running.StartTick, running.Tick);
            else
                m_boostItems[i].Show(type, carried.Available, 0, 0);
        }
    }

    public void Refresh()
    {
        if (SceneObject.ActiveInHierarchy)
            Show(m_side);
    }
}

/// <summary>A carried boost: unused, running with its seconds, or used up.</summary>
public class GUIOBBoostItem : SceneComponent
{
    [FromTemplate] private UISprite icon = null!;
    [FromTemplate] private UILabel name = null!;
    [FromTemplate] private UILabel lv = null!;
    [FromTemplate] private UISprite mask = null!;
    [FromTemplate] private SceneObject used = null!;
    [FromTemplate] private UILabel time = null!;

    private int m_fromTick, m_toTick;

    public void Show(BoostType type, bool available, int fromTick, int toTick)
    {
        Hide();
        (m_fromTick, m_toTick) = (fromTick, toTick);
        icon.SceneObject.SetActive(true);
        Hud.ShowBoost(icon, type);
        name.Text = Texts.Expand(type.Name);
        lv.Text = ConvertUtils.IntToStr(TacticsProxy.BoostIdInfoDic?.GetValueOrDefault(EntityUtils.NormalizePrototypeId(type.Id))?.boostlevel ?? 0);
        // Updates run just for a boost that is no longer available. One that isn't running comes
        // with ticks 0 and 0, so its first update marks it as used and stops.
        mask.SceneObject.SetActive(Enabled = !available);
    }

    public void Hide()
    {
        Enabled = false;
        name.Text = lv.Text = time.Text = "";
        EmberUtils.SetActiveWidgets([icon.SceneObject, mask.SceneObject, used], false);
    }

    protected override void OnUpdate()
    {
        int tick = ClientBattleContext.CurrentTick, seconds = (int)MathF.Round((m_toTick - tick) / (float)LogicThread.LogicTicksPerSecond);
        // Switching itself off here ends the updates after the pass that shows the boost as used
        // up.
        Enabled = seconds > 0;
        used.SetActive(!Enabled);
        time.Text = Enabled ? ConvertUtils.IntToStr(seconds) : "";
        // Started at tick 100 and ending at 200, the mask is half filled at tick 150. The division
        // is reached only while the end lies ahead of the current tick.
        mask.FillAmount = Enabled ? (float)(tick - m_fromTick) / (m_toTick - m_fromTick) : 1;
    }
}
