/*
 * Creates marks from templates, lets them follow their rulers and gives them back when their clips
 * end. CreateAction normally replaces the marks of the order before; between BeginActionGroup and
 * EndActionGroup they add up instead. OnLateUpdate does the upkeep and switches the component off
 * when nothing is left to move. Lines of movement are left to a LineEffect, which is updated and
 * cleared along with the marks. AttackBuildingEffectCtrl stands apart and fits the aim on a
 * building to its size in cells.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Keeps the marks of the last order on the field until they have played, or until the next order brings its own.</summary>
public class BattleActionEffectManager : SceneComponent
{
    private readonly List<ActionEffectInfo> m_actions = new(8);
    private readonly LineEffect m_lineEffect = new();
    private bool m_startCollectActionGroup;

    public static ActionEffectInfo? CreateActionInternal(SceneObject prefab, Vector3 point, Transform? ruler)
    {
        var mark = AnimationHelper.CreateAction(prefab, point, true);
        if (mark == null)
            return null;
        var animations = mark.GetComponentsInChildren<ClipPlayer>();
        // ActionEffectInfo judges the end of a mark by a single clip player, so none or several
        // would leave its lifetime undefined.
        if (animations.Length == 1)
            return new ActionEffectInfo(mark, animations[0], ruler);
        SCDebug.Error(animations.Length == 0
            ? $"Action effect prefab without animation (prefab name = {prefab.Name})"
            : $"Action effect prefab with multiple animations (prefab name = {prefab.Name}, count children animation components = {animations.Length})");
        ClientBattleContext.PoolController.Destroy(mark.SceneObject, true);
        return null;
    }

    public ActionEffectInfo? CreateAction(SceneObject? prefab, Vector3 point, Transform? ruler = null)
    {
        if (prefab == null)
            return null;
        var action = CreateActionInternal(prefab, point, ruler);
        // The old marks go even if the new one could not be made, whereas a missing prefab has
        // returned above and leaves them in place.
        if (!m_startCollectActionGroup)
            FreeActions();
        if (action != null)
            m_actions.Add(action);
        Enabled = true;
        return action;
    }

    /// <summary>The marks made until <see cref="EndActionGroup"/> don't replace each other.</summary>
    public void BeginActionGroup()
    {
        if (m_startCollectActionGroup)
            throw new SCException("The action group has already begun");
        m_startCollectActionGroup = true;
        // Freed once here, because CreateAction frees nothing while the group is open.
        FreeActions();
    }

    public void EndActionGroup()
    {
        if (!m_startCollectActionGroup)
            throw new SCException("The action group has not yet begun");
        m_startCollectActionGroup = false;
    }

    public void CreateMoveLine(Vector3 point, SceneObject prefab, IReadOnlyList<ClientUnit> units) => m_lineEffect.CreateMoveLine(point, prefab, units);

    public void CreateMoveLine(ClientUnit target, SceneObject prefab, IReadOnlyList<ClientUnit> units) => m_lineEffect.CreateMoveLine(target, prefab, units);

    public void Clear()
    {
        FreeActions();
        m_lineEffect.Clear();
    }

    protected override void OnLateUpdate()
    {
        // Backwards, because RemoveAt moves the later entries down and a forward loop would skip
        // one.
        for (var i = m_actions.Count - 1; i >= 0; i--)
        {
            var action = m_actions[i];
            if (action.IsStopped)
            {
                m_actions.RemoveAt(i);
                action.Free();
            }
            else if (action.RulerTransform != null)
                action.CachedTransform.Position = action.RulerTransform.Position;
        }
        m_lineEffect.Update();
        Enabled = m_actions.Count > 0 || m_lineEffect.HasActiveEffects;
    }

    protected override void OnDestroyed() => Clear();

    private void FreeActions()
    {
        foreach (var action in m_actions)
            action.Free();
        m_actions.Clear();
    }
}

/// <summary>The aim on an attacked building. The template gives its sizes for one cell.</summary>
public class AttackBuildingEffectCtrl : SceneComponent
{
    [FromTemplate] private UISprite m_aim = null!;
    [FromTemplate] private UISprite m_aim2 = null!;
    [FromTemplate] private UISprite m_border = null!;

    private int m_borderWidth, m_borderLength;

    public void SetScale(int x, int y)
    {
        m_aim.Height = m_border.Width = x * m_borderWidth;
        m_aim2.Height = m_border.Height = y * m_borderLength;
    }

    /// <summary>
    /// The template's sizes are kept before SetScale overwrites them. With a width of 50,
    /// SetScale(2, 1) gives 100 and a following SetScale(3, 1) gives 150, not 300.
    /// </summary>
    protected override void OnCreated() => (m_borderWidth, m_borderLength) = (m_border.Width, m_border.Height);
}
