namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>Where the effects of orders are found that last through the battle.</summary>
public sealed class BattleActionEffects : SceneComponent
{
    [field: FromTemplate] public BattleActionEffectRallyPointManager RallyPointManager { get; private set; } = null!;

    [field: FromTemplate] public BattleActionEffectBomberTargeting BomberTargeting { get; private set; } = null!;
}

/// <summary>Fits an effect to the building at which it was created.</summary>
public abstract class AbstractBattleBuildingActionEffectUpdater : SceneComponent
{
    public ClientBuilding? Building { get; private set; }

    public virtual void Initiate(ClientBuilding building) => Building = building;
}

/// <summary>The square frame around a selected building.</summary>
public sealed class BattleBuildingActionEffectUpdaterSelection : AbstractBattleBuildingActionEffectUpdater
{
    [FromTemplate] private UISprite m_centerSprite = null!;
    [FromTemplate] private int m_borderWidth, m_borderHeight;

    public override void Initiate(ClientBuilding building)
    {
        base.Initiate(building);
        var size = building.Collider.Bounds.Size;
        var side = Math.Max(GroundActions.ToUnits(size.X) + 2 * m_borderWidth, GroundActions.ToUnits(size.Z) + 2 * m_borderHeight);
        m_centerSprite.Width = m_centerSprite.Height = Math.Max(side, Math.Max(m_centerSprite.MinWidth, m_centerSprite.MinHeight));
    }
}
