namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

public sealed class BattleActionEffects : SceneComponent
{
    public BattleActionEffectRallyPointManager RallyPointManager => throw Unbuilt.Yet;
    public BattleActionEffectBomberTargeting BomberTargeting => throw Unbuilt.Yet;
}
