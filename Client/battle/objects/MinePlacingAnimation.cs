namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class MinePlacingAnimation : AbstractEntityAnimation
{
    public void Initiate() => throw Unbuilt.Yet;
    public void PlayPlacing() => throw Unbuilt.Yet;
    public void PlayIdle() => throw Unbuilt.Yet;
}
