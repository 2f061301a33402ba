namespace com.stonecrow.vyr.scenes.battle.entities.recolorerRenderers;

/// <summary>Says which material takes the place of a model's own, and lets go of it again.</summary>
public abstract class EntityMaterialCreator
{
    public abstract Material CreateMaterial(Material source);

    /// <summary>Shared materials outlive those who use them.</summary>
    public virtual void DestroyMaterial(Material material)
    {
    }
}

/// <summary>One copy of each material for a whole side, which owns it.</summary>
public abstract class EntityMaterialCreatorBySide(ClientBattleSide side, Dictionary<Material, Material> replaceMaterialDictionary) : EntityMaterialCreator
{
    private const string SideMark = " (s";

    private readonly ClientBattleSide m_side = side ?? throw new ArgumentNullException(nameof(side));

    private readonly Dictionary<Material, Material> m_replaceMaterialDictionary =
        replaceMaterialDictionary ?? throw new ArgumentNullException(nameof(replaceMaterialDictionary));

    public override Material CreateMaterial(Material source)
    {
        if (m_replaceMaterialDictionary.TryGetValue(source, out var copy))
            return copy;
        copy = new Material(source);
        RenameMeterial(copy);
        CustomizeMaterial(copy);
        return m_replaceMaterialDictionary[source] = copy;
    }

    protected abstract void CustomizeMaterial(Material material);

    private void RenameMeterial(Material material)
    {
        var mark = material.Name.LastIndexOf(SideMark, StringComparison.Ordinal);
        if (mark >= 0)
            SCDebug.Error(GetType().Name + "::Invalid material name", new ClientEventPairList { { CEParamNameS.MaterialName, material.Name } });
        material.Name = $"{(mark >= 0 ? material.Name[..mark] : material.Name)}{SideMark}{m_side.Id})";
    }
}

public class EntityMaterialCreatorBySideCustomize(ClientBattleSide side, Dictionary<Material, Material> replaceMaterialDictionary,
    Action<Material>? onCustomizeMaterial)
    : EntityMaterialCreatorBySide(side, replaceMaterialDictionary)
{
    protected override void CustomizeMaterial(Material material) => onCustomizeMaterial.SCSafeInvoke(material);
}

/// <summary>The same material for everything.</summary>
public class EntityMaterialCreatorConst(Material material) : EntityMaterialCreator
{
    public override Material CreateMaterial(Material source) => material;
}

/// <summary>A copy for each renderer, which may then be animated.</summary>
public class EntityMaterialCreatorNewCustomize(Action<Material>? customizeMaterial) : EntityMaterialCreator
{
    public override Material CreateMaterial(Material source)
    {
        var copy = new Material(source) { Name = source.Name + "_custom" };
        customizeMaterial.SCSafeInvoke(copy);
        return copy;
    }

    public override void DestroyMaterial(Material material) => SceneObject.DestroyNow(material);
}

/// <summary>A copy of one given material for each renderer.</summary>
public class EntityMaterialCreatorCopyCustomize(Material copiedMaterial, Action<Material>? customizeMaterial)
    : EntityMaterialCreatorNewCustomize(customizeMaterial)
{
    public override Material CreateMaterial(Material source) => base.CreateMaterial(copiedMaterial);
}
