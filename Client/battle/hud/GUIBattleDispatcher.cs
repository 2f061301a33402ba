namespace com.stonecrow.vyr.scenes.battle.gui;

public class GUIBattleDispatcher : SceneComponent
{
    public event Action? OnLayoutChanged { add { } remove { } }
    public GUIBattle2D GUI2D { get; set; } = null!;
    public GUIBattleAbstractLayout? ActiveLayout => throw Unbuilt.Yet;
    public GUIBattleAbstractLayout? PrevActiveLayout => throw Unbuilt.Yet;
    public GUIBattleAbstractLayout? NewActiveLayout => throw Unbuilt.Yet;
    public Locker HotkeyLocker => throw Unbuilt.Yet;
    public Locker LongTapLocker => throw Unbuilt.Yet;
    public void ActivateLayout(GUIBattleAbstractLayout? layout, object? arg = null) => throw Unbuilt.Yet;
    public void DeactivateLayout(GUIBattleAbstractLayout layout) => throw Unbuilt.Yet;
    public void ActivateLayoutBySelection() => throw Unbuilt.Yet;
    public void ReplayRestart() => throw Unbuilt.Yet;
}
