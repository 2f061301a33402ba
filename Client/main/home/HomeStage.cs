/*
 * Fills the places of a stage with bare, recoloured copies of model meshes, one set for each call
 * of Show.
 */
namespace com.stonecrow.vyr.scenes.main.gui.home;

/// <summary>The base of the player's faction behind the home page. It takes only the meshes of the models: their components need a battle.</summary>
public sealed class HomeStage : SceneComponent
{
    [FromTemplate] private Transform m_places = null!;

    public void Show(string modelPrefix)
    {
        // The part of a place's name before # names the model, so places "wall#1" and "wall#2"
        // both get modelPrefix + "wall". The template must exist.
        foreach (var place in m_places)
            foreach (var part in Templates.Find(modelPrefix + place.Name.Split('#')[0])!.GetComponentsInChildren<MeshRenderer>().Where(part => part.Enabled))
                CopyMesh(part, place, SideColors.HueOf(SideColors.Find(modelPrefix) ?? Color.White));
    }

    private static void CopyMesh(MeshRenderer part, Transform place, float hue)
    {
        var copy = new SceneObject(part.Name).AddComponent<MeshRenderer>();
        (copy.Mesh, copy.SharedMaterials) = (part.Mesh, part.SharedMaterials);
        foreach (var material in copy.Materials)
        {
            material.EnableKeyword("SC_RECOLORING_ON");
            material.SetFloat("_HNew", hue);
        }
        // The part's world pose in its template becomes its local pose here, so the model's parts
        // keep their arrangement around the place.
        copy.Transform.SetParent(place, false);
        (copy.Transform.LocalPosition, copy.Transform.LocalRotation, copy.Transform.LocalScale) = (part.Transform.Position, part.Transform.Rotation, part.Transform.WorldScale);
    }
}
