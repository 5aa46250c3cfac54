/*
 * Selects whether InstructionElementAddition creates a Panel, an Image or a Message.
 */
namespace Pelvane.Drama;

public enum ElementType
{
    Panel,
    Actor,
    Dialog,
}
