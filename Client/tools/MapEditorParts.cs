namespace com.stonecrow.vyr.tools.battleMapEditor;

// Marks that the map editor leaves on the pieces of a map.
public class PlaneChunk : SceneComponent;

public class RendererSortingLayer : SceneComponent;

public class PlaneItem : SceneComponent
{
    [field: FromTemplate(Optional = true)] public Mesh? Mesh { get; private set; }
}
