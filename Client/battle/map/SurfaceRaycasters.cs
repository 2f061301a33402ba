namespace com.stonecrow.vyr.scenes.battle.entities;

public class ClientBattleSurfaceRaycaster
{
    public float GetHeight(float x, float z) => throw Unbuilt.Yet;
    public bool Raycast(float x, float z, out SurfaceRaycastHit hit) => throw Unbuilt.Yet;
    public Vector3 GetPoint(float x, float z) => throw Unbuilt.Yet;
}

public sealed class ClientBattleSurfaceRaycasterDefault : ClientBattleSurfaceRaycaster
{
    public static ClientBattleSurfaceRaycasterDefault Instance => throw Unbuilt.Yet;
}
