/*
 * Dresses renderers in a side's materials by way of two dictionaries: one leads from an original
 * to its copy, the other from the copy back to the original. Each change first finds the original
 * behind what the renderer wears, using the old side, and then takes the new side's copy, which is
 * made when first needed. The caller must therefore name the side whose copy the renderer wears at
 * that moment.
 */
using MaterialsOfSide =
    System.Func<com.stonecrow.vyr.scenes.battle.entities.ClientBattleSide, System.Collections.Generic.Dictionary<Engine.Material, Engine.Material>>;

namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>Swaps a model's materials for copies in a side's look, and back. Each side has one copy of a material, for all its models.</summary>
public static class BattleEmberUtils
{
    /// <summary>
    /// Followed by the side's id and a bracket: a material named Hull becomes "Hull (s3)" for side
    /// 3.
    /// </summary>
    private const string SideSuffix = " (s";

    public static Material CopyMaterial(Material material) => new(material);

    /// <summary>Without an old side the renderer wears the original; without a new one it gets the original back.</summary>
    public static void ReplacingMaterial(
        ClientBattleSide? oldSide, ClientBattleSide? newSide, Renderer renderer, MaterialsOfSide getCopies, MaterialsOfSide getOriginals,
        Action<Material> adjust)
    {
        if (!TryGetOriginal(oldSide, renderer, getOriginals, "Error replacing of material", out var material))
            return;
        // Copies are keyed by the original, so adjust runs once for a material and side; later
        // renderers take the copy as it is.
        if (newSide != null && !getCopies(newSide).ContainsKey(material))
        {
            // A material that wasn't recognised can still carry another side's suffix. It is cut
            // off first, so "Hull (s3)" becomes "Hull (s5)" and not "Hull (s3) (s5)".
            var end = material.Name.LastIndexOf(SideSuffix, StringComparison.Ordinal);
            var copy = getCopies(newSide)[material] = Copy(material, $"{(end < 0 ? material.Name : material.Name[..end])}{SideSuffix}{newSide.Id})", adjust);
            // Has to be filled together with the copy: without this entry the next change could
            // not find the way back.
            getOriginals(newSide)[copy] = material;
        }
        renderer.SharedMaterial = newSide == null ? material : getCopies(newSide)[material];
    }

    public static void ReturnReplacingMaterial(ClientBattleSide? side, Renderer renderer, MaterialsOfSide getOriginals)
    {
        if (TryGetOriginal(side, renderer, getOriginals, "Error return replacing of material", out var material))
            renderer.SharedMaterial = material;
    }

    public static void ReplacingMaterialNeutral(Renderer renderer, Dictionary<Material, Material> copies, Action<Material> adjust)
    {
        // With null as the side, TryGetOriginal returns before it would use getOriginals, so null
        // will do there too. The renderer has to wear its original, because no way back from a
        // neutral copy is stored.
        if (!TryGetOriginal(null, renderer, null!, "Error replacing of material", out var material))
            return;
        if (!copies.TryGetValue(material, out var copy))
            copy = copies[material] = Copy(material, material.Name + " (neutral)", adjust);
        renderer.SharedMaterial = copy;
    }

    /// <summary>
    /// The hue only counts when the side's copy is first made; a copy that exists keeps its own.
    /// </summary>
    public static void HueRecoloringMaterial(ClientBattleSide? oldSide, ClientBattleSide? newSide, Renderer renderer, float hue, Fraction? fraction = null) =>
        ReplacingMaterial(
            oldSide, newSide, renderer, side => side.ReplaceMaterials, side => side.ReplaceMaterialsRevers, copy => InitiateHueRecoloringMaterial(copy, hue));

    public static void InitiateHueRecoloringMaterial(Material material, float hue, int index = -1)
    {
        material.SetFloat("_HNew", hue);
        material.EnableKeyword("SC_RECOLORING_ON");
    }

    private static Material Copy(Material material, string name, Action<Material> adjust)
    {
        // Only the copy goes to adjust, so the original keeps its look for other renderers that
        // share it.
        var copy = new Material(material) { Name = name };
        adjust(copy);
        return copy;
    }

    /// <summary>A material that isn't one of the side's copies is reported, and taken for the original.</summary>
    private static bool TryGetOriginal(ClientBattleSide? side, Renderer renderer, MaterialsOfSide getOriginals, string failure, out Material material)
    {
        material = renderer.SharedMaterial!;
        // Nothing can be looked up without a material, so the callers leave the renderer
        // unchanged.
        if (material == null)
        {
            SCDebug.ErrorContext(failure + ": renderer.sharedMaterial is null",
                new ClientEventPairList { { CEParamNameS.RendererName, renderer.Name } }, renderer);
            return false;
        }
        // Without a side, what the renderer wears is the original by definition.
        if (side == null)
            return true;
        if (getOriginals(side).TryGetValue(material, out var original))
            material = original;
        else
            SCDebug.ErrorContext(failure + ": failed to return to the previous material",
                new ClientEventPairList { { CEParamNameS.MaterialName, material.Name }, { CEParamNameI.SideId, side.Id } }, renderer);
        return true;
    }
}
