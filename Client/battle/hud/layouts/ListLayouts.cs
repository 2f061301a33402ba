/*
 * Opens one of the lists for building, upgrading, training or boosts. The base class fixes the
 * sequence: OnActivate drops the selection unless KeepsSelection says otherwise, OnPostActivate
 * fills the list through ShowList, and OnDeactivate closes it through HideList. A subclass
 * supplies that pair, and HideList must close exactly what ShowList opened.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>One of the lists is open along the bottom, until the player chooses from it or taps the field.</summary>
public abstract class GUIBattleLayoutAbstractList : GUIBattleAbstractLayout
{
    protected override HudControls Controls => HudControls.Groups | HudControls.Powers;
    protected override SceneObject Panel => GUI2D.PanelBuild;
    protected override AbstractGestureHandler Handler => Handlers.BuildingList;
    /// <summary>
    /// When false, opening the list clears the selection.
    /// </summary>
    protected virtual bool KeepsSelection => false;

    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        if (!KeepsSelection)
            Selection.ClearSelection();
        base.OnActivate(activateObjects, arg);
    }

    public override void OnPostActivate(object? arg)
    {
        ShowList(arg);
        Play(AudioFile.BattleGUI.ItemIntMenuOpen);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        HideList();
    }

    protected abstract void ShowList(object? arg);

    protected abstract void HideList();
}

/// <summary>What can be built; with the argument true, what can be upgraded.</summary>
public class GUIBattleLayoutBuildingList : GUIBattleLayoutAbstractList
{
    /// <summary>
    /// Remembered from ShowList because HideList gets no argument and must close the same one of
    /// the two lists.
    /// </summary>
    private bool m_forUpgrade;

    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.BuildingList;

    protected override void ShowList(object? arg)
    {
        // No argument means building: null becomes false. An argument that is not a bool throws.
        m_forUpgrade = (bool?)arg ?? false;
        if (m_forUpgrade)
            GUI2D.BuildingsUpgrader.ListReconstruct();
        else
            GUI2D.BuildingsReconstructor.ListReconstruct(GUI2D.BuildingsReconstructor.Matcher);
    }

    protected override void HideList()
    {
        if (m_forUpgrade)
            GUI2D.BuildingsUpgrader.ListHide();
        else
            GUI2D.BuildingsReconstructor.ListHide();
    }
}

public class GUIBattleLayoutSpawningList : GUIBattleLayoutAbstractList
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.SpawningList;
    public bool SpawnListActive { get; private set; }

    protected override void ShowList(object? arg)
    {
        GUI2D.BuildingsSpawn.ListReconstruct(GUI2D.BuildingsSpawn.Matcher, true);
        // Set after the list is built and cleared before it is hidden, so it is true only while
        // the list stands complete.
        SpawnListActive = true;
    }

    protected override void HideList()
    {
        SpawnListActive = false;
        GUI2D.BuildingsSpawn.ListHide();
    }
}

public class GUIBattleLayoutBoostList : GUIBattleLayoutAbstractList
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.BoostList;
    /// <summary>
    /// Opening the boosts leaves units or a building selected, unlike the other lists.
    /// </summary>
    protected override bool KeepsSelection => true;

    /// <summary>
    /// With no boosts on the player's side the list is still opened, but with the matcher for the
    /// empty case.
    /// </summary>
    protected override void ShowList(object? arg) =>
        GUI2D.BoostsReconstructor.ListReconstruct(OwnSide.Boosts.Count == 0 ? GUIBattleBoostMatcherEmpty.Instance : GUI2D.BoostsReconstructor.Matcher);

    protected override void HideList() => GUI2D.BoostsReconstructor.ListHide();
}
