namespace com.stonecrow.vyr.scenes.battle.gui;

public abstract class GUIBattleAbstractLayout : SceneComponent
{
    public GUIBattleLayoutType LayoutType => throw Unbuilt.Yet;
    public GUIBattleLayoutStyles Styles => throw Unbuilt.Yet;
    public bool IsActive => throw Unbuilt.Yet;
    public void Activate(object? arg = null) => throw Unbuilt.Yet;
    public void Deactivate() => throw Unbuilt.Yet;
}
