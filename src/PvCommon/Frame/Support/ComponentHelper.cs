using Quarn;

namespace PvCommon.Support.Quarn;

public static class ComponentHelper
{
    /// <summary>
    /// Finds an absent component and keeps it in the field. One that has been destroyed stays; one of a former world goes.
    /// </summary>
    public static T? FindIfNull<T>(ref T? field)
        where T : class
    {
        if (field is null || (field is QuarnBehaviour found && found.Object.World != World.Current))
        {
            field = World.Current.Find<T>();
        }

        return field;
    }
}
