/*
 * Provides the tabs that filter the list of boosts in battle. When a tab's list is rebuilt, the
 * tab hands itself to BoostsReconstructor, and its IsBoostMatch sorts each boost type into always,
 * only if not zero, or not at all. The favourites tab also supplies an order. The panel around the
 * tabs switches the favourites tab off at its creation and plays a tween between opaque and
 * transparent.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

public enum GUIBattleBoostMatchResult { YesAlways, YesIfNotZero, No }

public interface IGUIBattleBoostMatcher
{
    GUIBattleBoostMatchResult IsBoostMatch(BoostType type);

    bool IsYesAllAways();
}

public interface IGUIBattleBoostOrderer
{
    int GetBoostOrder(BoostTrio trio);
}

/// <summary>
/// Stateless, so one instance can be shared. Unlike a type filter with no types it answers false to
/// IsYesAllAways, though both match each type in the same way.
/// </summary>
public sealed class GUIBattleBoostMatcherEmpty : IGUIBattleBoostMatcher
{
    public static GUIBattleBoostMatcherEmpty Instance { get; } = new();

    public GUIBattleBoostMatchResult IsBoostMatch(BoostType type) => GUIBattleBoostMatchResult.YesIfNotZero;

    public bool IsYesAllAways() => false;
}

public abstract class GUIBattleBoostCategory : GUIBattleListCategory, IGUIBattleBoostMatcher
{
    private const float DeactivatedAlpha = 100 / 255f;

    public abstract GUIBattleBoostMatchResult IsBoostMatch(BoostType type);

    public abstract bool IsYesAllAways();

    public void Deactivate()
    {
        Toggle.Enabled = false;
        EmberUtils.RecoloredAlphaWidgets(GetComponentsInChildren<UIWidget>(true), DeactivatedAlpha);
    }

    public override void OnClick()
    {
        Hud.Answer(SceneObject, Toggle.Enabled);
        if (Toggle.Enabled)
            Hud.GUI2D.BoostsReconstructor.HideTrioPanel();
    }

    protected override void RebuildList() => Hud.GUI2D.BoostsReconstructor.ListReconstruct(this);
}

public class GUIBattleBoostCategoryFavorite : GUIBattleBoostCategory, IGUIBattleBoostOrderer
{
    private const int OrderOfOthers = 100;

    /// <summary>
    /// Read once at first use; later changes to BoostsPreferred aren't seen, and a missing list
    /// makes an empty one that matches nothing.
    /// </summary>
    private List<int> Preferred => field ??= [.. Hud.OwnSide.BattleSide.BoostsPreferred?.Select(type => type.Id) ?? []];

    public override GUIBattleBoostMatchResult IsBoostMatch(BoostType type) =>
        Preferred.Contains(type.Id) ? GUIBattleBoostMatchResult.YesAlways : GUIBattleBoostMatchResult.No;

    public override bool IsYesAllAways() => false;

    /// <summary>
    /// Favourites get their place in the list, others a hundred times their id: with favourites 7
    /// and 12, id 12 gives 1 and id 3 gives 300. From id 1 up, others thus stay above the first
    /// hundred places.
    /// </summary>
    public int GetBoostOrder(BoostTrio trio) => Preferred.IndexOf(trio.BoostIds) is >= 0 and var place ? place : trio.BoostIds * OrderOfOthers;
}

public class GUIBattleBoostCategoryFilterByTypes : GUIBattleBoostCategory
{
    /// <summary>None stands for all.</summary>
    [FromTemplate] private int[] m_filterTypes = [];

    public override GUIBattleBoostMatchResult IsBoostMatch(BoostType type) =>
        IsYesAllAways() || m_filterTypes.Contains(type.Type) ? GUIBattleBoostMatchResult.YesIfNotZero : GUIBattleBoostMatchResult.No;

    public override bool IsYesAllAways() => m_filterTypes.Length == 0;
}

public class GUIBattleBoostCategoryPanel : SceneComponent
{
    [FromTemplate] private GUIBattleBoostCategory m_categoryFavorite = null!;
    [FromTemplate] private Tween m_tweener = null!;

    private bool m_isTransparent;

    public void PlayTweenToTransparent() => Fade(true);

    public void PlayTweenToOpaque() => Fade(false);

    protected override void OnCreated() => m_categoryFavorite.Deactivate();

    protected override void OnEnabled()
    {
        // The tween and the flag are reset together, as Fade goes by the flag when it decides
        // whether to play.
        m_tweener.ResetToBeginning();
        m_tweener.Enabled = m_isTransparent = false;
    }

    private void Fade(bool isTransparent)
    {
        if (Hud.Changed(ref m_isTransparent, isTransparent))
            m_tweener.Play(isTransparent);
    }
}
