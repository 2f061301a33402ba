/*
 * Names a statistic and holds the function that reads it from a profile.
 */
using com.stonecrow.vyr.functions;

namespace com.stonecrow.vyr.entities;

[TextFields]
public partial class UserStat : Entity
{
    public override int EntityType => EntityTypes.USER_STAT;

    public string Name { get; set; }

    [SerializationIgnore]
    public ProfileDataGetterLong Function { get; set; }
}
