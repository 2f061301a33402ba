/*
 * Switches a building model to the parts of one upgrade level and returns the objects to which the
 * active flag was applied, either by sorting out the parts of other levels or, for a model without
 * levels, by taking the whole list.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Shows the parts of one level of a building, and with them all that belongs to no level.</summary>
public sealed class ClientBuildingUpgradeLevelTransformer : AbstractBuildingComponent, IBuildingUpgradeLevelTransformer
{
    [FromTemplate] private UpgradeLevel[] m_upgrades = [];

    public List<SceneObject> ToSetLevel(int upgradeLevel, bool active)
    {
        var own = m_upgrades.GetValueEx(upgradeLevel).Meshes;
        // A part that several levels share stays. With level 0 = {A, B}, level 1 = {B, C} and a
        // model of A, B, C and D, level 1 hides A and returns B, C and D.
        var hidden = m_upgrades.SelectMany(level => level.Meshes).Except(own).ToArray();
        foreach (var part in hidden)
            part.SceneObject.SetActive(false);
        var all = Building != null ? Building.OriginalVisualizators : [];
        var shown = all.Except(hidden).Union(own).Select(part => part.SceneObject).ToList();
        EmberUtils.SetActiveWidgets(shown, active);
        return shown;
    }

    private sealed class UpgradeLevel
    {
        public Transform[] Meshes { get; private set; } = [];
    }
}

/// <summary>For models that look the same at every level.</summary>
public sealed class BuildingUpgradeLevelTransformerDefault(Transform[] visualizators) : IBuildingUpgradeLevelTransformer
{
    /// <summary>
    /// ToSetLevel hands out this same list at each call, so a caller that changed it would change
    /// later results.
    /// </summary>
    private readonly List<SceneObject> m_visualizators = [.. visualizators.Select(part => part.SceneObject)];

    public List<SceneObject> ToSetLevel(int upgradeLevel, bool active)
    {
        EmberUtils.SetActiveWidgets(m_visualizators, active);
        return m_visualizators;
    }
}
