/*
 * Holds a script as building plans and commands; init prepares the id index of each plan and
 * leaves a script without plans as it is.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.gai;

public partial class GAI : StoneCrowSerializable
{
    public List<GAIBuildingsBase> Buildings { get; set; }
    public List<GAICommand> Commands { get; set; }

    public void init()
    {
        if (Buildings == null)
        {
            return;
        }

        foreach (GAIBuildingsBase plan in Buildings)
        {
            plan.init();
        }
    }
}
