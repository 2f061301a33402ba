namespace Engine;

/// <summary>Something loaded or built once and shared: picture, mesh, clip, text.</summary>
public abstract class Asset : EngineObject
{
}
