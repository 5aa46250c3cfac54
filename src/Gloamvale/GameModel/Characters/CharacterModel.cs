namespace Pelvane.Gloamvale;

/// <summary>Who can be played, and who was played last.</summary>
public sealed class CharacterModel : ChildModelBase
{
}
