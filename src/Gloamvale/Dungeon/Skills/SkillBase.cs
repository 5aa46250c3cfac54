namespace InGame;

/// <summary>What an item, a trap, a blow or a crystal does.</summary>
public abstract partial class SkillBase;
