/*
 * Held by CurrentExpedition as its one character: a reference to the character table, and a type.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Who was sent away.</summary>
[Record(Dependent = true)]
public sealed partial class ExpeditionCharacter
{
    [Field(0), RefersTo(typeof(CharacterMaster))] public int CharacterMasterId { get; set; }

    [Field(1)] public ExpeditionCharacterType CharacterType { get; set; }
}
