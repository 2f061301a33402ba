namespace com.stonecrow.vyr.social;

/// <summary>The player's identity on the platform that signed him in.</summary>
public partial interface ISCSocialProfile
{
    string UserId { get; }
}
