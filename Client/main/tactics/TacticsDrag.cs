namespace VYR_Assets.Scenes.Main.Scripts.GUI.Tactics;

/// <summary>After a long press the item follows the pointer. The scripts move it, and decide what becomes of it when it is let go.</summary>
public abstract class TacticsDrag(LuaEventDefine move, LuaEventDefine drop) : SceneComponent
{
    private const int DepthWhilePressed = 50;

    private bool isPressState, longPress;

    /// <summary>Nobody tells it that it was let go after its page had closed. False when it isn't carried.</summary>
    public bool PutBack()
    {
        var wasCarried = longPress;
        longPress = false;
        if (wasCarried)
            Carry(false);
        OnPress(false);
        return wasCarried;
    }

    protected virtual void Carry(bool isCarried) => GetComponent<BoxCollider>()!.Enabled = !isCarried;

    private void OnLongPress()
    {
        longPress = true;
        Carry(true);
    }

    private void OnPress(bool isDown)
    {
        if (isPressState == isDown)
            return;
        isPressState = isDown;
        foreach (var widget in GetComponentsInChildren<UIWidget>(true))
            widget.Depth += isDown ? DepthWhilePressed : -DepthWhilePressed;
        if (isDown || !longPress)
            return;
        longPress = false;
        Carry(false);
        LuaEventMgr.Instance.CallFunc(drop, SceneObject);
    }

    private void OnDrag(Vector2 pixels)
    {
        if (isPressState && longPress)
            LuaEventMgr.Instance.CallFunc(move, SceneObject, new Vector3(pixels * (UIRoot.Main != null ? UIRoot.Main.PixelSizeAdjustment : 1), 0));
    }
}

/// <summary>An item that the player carries into battle.</summary>
public sealed class TacTicsCarryDrag() : TacticsDrag(LuaEventDefine.TACTIC_CARRY_MOVE, LuaEventDefine.TACTIC_CARRY_DROP);

/// <summary>An item of a list, which doesn't scroll meanwhile; it lies above the list while it is carried.</summary>
public sealed class TacticsViewItemDrag() : TacticsDrag(LuaEventDefine.TACTIC_BOOST_MOVE, LuaEventDefine.TACTIC_BOOST_DROP)
{
    [FromTemplate] private SceneObject moveParent = null!;

    private Transform mParent = null!;
    private int m_place;

    protected override void OnCreated() => mParent = Transform.Parent!;

    protected override void Carry(bool isCarried)
    {
        base.Carry(isCarried);
        if (GetComponent<UIDragScroll>().IsAlive(out var scroll))
            scroll.Enabled = !isCarried;
        if (isCarried)
            m_place = Transform.SiblingIndex;
        Transform.SetParent(isCarried ? moveParent.Transform : mParent, true);
        if (!isCarried)
            Transform.SiblingIndex = m_place;
        // Its widgets join the panel that they now lie in.
        SceneObject.SetActive(false);
        SceneObject.SetActive(true);
    }
}
