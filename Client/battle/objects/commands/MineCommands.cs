/*
 * Carries mine events of the battle logic over to the mines on screen. Initiate copies ids and
 * values out of the logic's mine, and Apply later works from those copies. LCMineCreate builds the
 * view; the other commands keep the id and look the view up in ClientBattleContext.Mines when they
 * apply, so they need a mine that has been created and not yet destroyed.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCMineCreate : InstantCommand, IInitiate<Mine, bool>
{
    private MineType m_prototype = null!;
    private int m_mineId, m_sideId, m_mineIndex;
    private Point2i m_cell;
    private bool m_isLaid;

    public void Initiate(Mine mine, bool isLaid)
    {
        (m_mineId, m_sideId, m_prototype, m_cell, m_isLaid) = (mine.Id, mine.Side.Id, mine.Type, new(mine.X, mine.Y), isLaid);
        // Read now, since the counter may have moved on by the time Apply runs.
        m_mineIndex = ClientBattleContext.Statistics.BattleEntityIndexes.MineIndex;
    }

    public override void Destroy() => m_prototype = null!;

    protected override void Apply()
    {
        var side = GetSide(m_sideId);
        var mine = new SceneObject($"mine (s{m_sideId}:{m_mineIndex}:{m_mineId})");
        mine.Transform.SetParent(Screen.MinesNode, false);
        // The table is indexed row first: cell x 3, y 5 is found at [5, 3].
        mine.Transform.LocalPosition = ClientBattleContext.Map.CenterCellWorldPoints[m_cell.y, m_cell.x];
        BattlePrefabHelper.EntityOf<ClientMine>(mine).Initiate(m_mineId, side, m_prototype, m_isLaid, m_cell.x, m_cell.y);
    }
}

/// <summary>A command on the view of one mine; some carry a switch.</summary>
public abstract class MineCommand : InstantCommand, IInitiate<Mine>, IInitiate<Mine, bool>
{
    private int m_mineId;

    /// <summary>
    /// Looks the mine up anew at each read, so commands that need it more than once keep it in a
    /// local.
    /// </summary>
    protected ClientMine Mine => ClientBattleContext.Mines.GetValue(m_mineId);

    protected bool IsOn { get; private set; }

    public void Initiate(Mine mine) => m_mineId = mine.Id;

    public virtual void Initiate(Mine mine, bool isOn) => (m_mineId, IsOn) = (mine.Id, isOn);
}

public sealed class LCMineLaying : MineCommand
{
    protected override void Apply() => Mine.TranslateToLaidState();
}

public sealed class LCMineFogVisibleChanged : MineCommand
{
    /// <summary>
    /// With fog replay off the mine shows whatever the logic says; this is settled here, and Apply
    /// just passes the result on.
    /// </summary>
    public override void Initiate(Mine mine, bool visible) => base.Initiate(mine, visible || ClientBattleContext.Battle.FogReplay == Battle.FOG_REPLAY_OFF);

    protected override void Apply() => Mine.SetFogVisible(IsOn);
}

public sealed class LCMineExplode : MineCommand
{
    protected override void Apply()
    {
        var (mine, optimizer) = (Mine, BattleOptimizator.EffectOptimizator);
        // The two effects are enabled separately; with both off the flags stay None and no
        // animation is made.
        var styles = (optimizer.IsMineExplodeEnabled(mine) ? ExplodeAndFunnelAnimationStyles.ExplodeEnable : 0)
            | (optimizer.IsMineFunnelEnabled(mine) ? ExplodeAndFunnelAnimationStyles.FunnelEnable : 0);
        if (styles != ExplodeAndFunnelAnimationStyles.None)
            AnimationHelper.CreateMineExplodeAndFunnelAnimation(mine, styles);
        // Comes after the animation, which takes the mine's view as its source; false says that
        // the mine was not swept.
        mine.Free(false);
        BattlePrefabHelper.DestroyMine(mine);
    }
}

public sealed class LCMineRemove : MineCommand
{
    protected override void Apply()
    {
        var mine = Mine;
        mine.Free(isSweep: IsOn);
        BattlePrefabHelper.DestroyMine(mine);
    }
}
