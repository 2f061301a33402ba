using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.functions;

/// <summary>Reads and writes one statistic of a profile.</summary>
public interface ProfileDataGetterLong
{
    int get(Profile profile);

    int get(Profile profile, int fractionId);

    void set(Profile profile, int value);
}
