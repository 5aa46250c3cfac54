namespace Pelvane.Gloamvale.Pages.Home;

public sealed record CharacterSelectionResult(CharacterSelectionNavigationType NavigationType, int CharacterId)
{
    public static CharacterSelectionResult Close() => new(CharacterSelectionNavigationType.Back, 0);

    public static CharacterSelectionResult ChangeCharacter(int characterId) => new(CharacterSelectionNavigationType.Changed, characterId);

    public static CharacterSelectionResult MedalShop(int characterId) => new(CharacterSelectionNavigationType.Medal, characterId);
}
