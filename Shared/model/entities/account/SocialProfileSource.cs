namespace com.stonecrow.vyr.entities;

/// <summary>Whether the platform has just delivered an identity or the client remembered it.</summary>
public enum SocialProfileSource
{
    Callback = 1,
    Cache = 2,
}
