namespace com.stonecrow.vyr.scenes.battle;

public static class BattleOptimizator
{
    public static AbstractEffectOptimizator EffectOptimizator => throw Unbuilt.Yet;

    public abstract class AbstractEffectOptimizator
    {
        public abstract int InflateScreenRect { get; }
        public abstract int MaxCellEffectExplosionCount { get; }
        public abstract int MaxCellEffectFunnelCount { get; }
        public abstract bool IsUnitShieldAndFoggerEnabled(ClientUnit unit);
        public abstract bool IsUnitFlareEnabled(ClientUnit unit);
        public abstract bool IsUnitDeathExplosionEnabled(ClientUnit unit);
        public abstract bool IsUnitDeathDebrisEnabled(ClientUnit unit);
        public abstract bool IsBuildingFlareEnabled(ClientBuilding building);
        public abstract bool IsBuildingDeathExplosionEnabled(ClientBuilding building);
        public abstract bool IsBuildingDeathDebrisEnabled(ClientBuilding building);
        public abstract bool IsBulletExplodeEnabled(ClientBullet bullet);
        public abstract bool IsBulletFunnelEnabled(ClientBullet bullet);
        public abstract bool IsMineExplodeEnabled(ClientMine mine);
        public abstract bool IsMineFunnelEnabled(ClientMine mine);
        public abstract bool IsCustomExplodeEnabled();
        public abstract bool IsCustomFunnelEnabled();
        public abstract bool IsSoundEffectEnabled();
        public abstract bool IsSoundEffectEnabled(IEntityVisable entity);
        public abstract bool IsUIEventEnabled();
    }
}
