namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

public sealed class BattleActionEffectRallyPointManager : SceneComponent
{
    public void RallyPointShow(IReadOnlyList<ClientBuilding> buildings) => throw Unbuilt.Yet;
    public void RallyPointShowCommon(IReadOnlyList<ClientBuilding> buildings, Point2i cell, Vector3 position) => throw Unbuilt.Yet;
    public void RallyPointHideAll() => throw Unbuilt.Yet;
}
