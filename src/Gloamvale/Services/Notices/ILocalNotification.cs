namespace Pelvane.Gloamvale;

/// <summary>Tells the player something at a set time.</summary>
public interface ILocalNotification
{
    /// <summary>Takes the mark for unread notices off the program's icon.</summary>
    void BadgeClear();

    /// <summary>Forgets whatever was scheduled, for that time or another.</summary>
    void Cancel(DateTimeOffset fireDate);

    /// <summary>Replaces whatever was scheduled.</summary>
    void Schedule(DateTimeOffset fireDate, string message);
}
