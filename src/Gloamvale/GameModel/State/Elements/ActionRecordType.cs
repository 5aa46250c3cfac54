/*
 * The numbers tell the subclasses of ActionRecord apart through their Kind attributes.
 */
namespace Pelvane.Gloamvale;

public enum ActionRecordType
{
    Dungeon = 1,
    Expedition = 2,
}
